import sharp, { type Sharp } from 'sharp';

type Rgb = readonly [number, number, number];

export interface Cloth {
  shadow: Rgb;
  light: Rgb;
  /** Picks how the cloth falls. */
  seed: number;
}

/** Backdrops. The pale ones carry dark text and the deep ones white text. */
export const CLOTHS = {
  ivory: { shadow: [236, 232, 225], light: [254, 253, 251], seed: 1.2 },
  powder: { shadow: [168, 190, 216], light: [233, 240, 249], seed: 2.6 },
  mist: { shadow: [218, 226, 236], light: [250, 251, 253], seed: 4.1 },
  camel: { shadow: [58, 42, 28], light: [140, 114, 86], seed: 5.3 },
  midnight: { shadow: [2, 12, 27], light: [38, 68, 108], seed: 0.4 },
  forest: { shadow: [6, 20, 16], light: [48, 84, 68], seed: 3.3 },
  claret: { shadow: [26, 6, 12], light: [104, 42, 54], seed: 7.7 },
} satisfies Record<string, Cloth>;

/**
 * Height of hanging silk: folds that fan out from above a corner and sway as they fall. `moment` goes from 0 to 1
 * and around: at 0 the silk hangs still.
 */
function foldHeight(x: number, y: number, seed: number, moment: number): number {
  const swing = Math.sin(2 * Math.PI * moment);
  const lift = 1 - Math.cos(2 * Math.PI * moment);
  const across =
    (x +
      0.35 * y +
      0.1 * Math.sin(2.1 * y + seed + 0.8 * swing) +
      0.04 * Math.sin(3 * x + 3.7 * y + 2 * seed + 1.1 * lift)) /
    (0.75 + 0.3 * y);
  const fold = 13 * across + 1.6 * Math.sin(5.3 * across + seed + 0.45 * lift) + seed;
  return Math.sin(fold + 0.55 * Math.sin(fold)) + 0.22 * Math.sin(2.3 * fold + 1.9 * y + seed + 1.2 * swing);
}

export function drawCloth({ shadow, light, seed }: Cloth, width: number, height: number, moment = 0): Sharp {
  const pixels = Buffer.alloc(width * height * 3);
  const step = 0.002;
  for (let row = 0; row < height; row++) {
    for (let column = 0; column < width; column++) {
      const x = column / width;
      const y = row / width;
      const rise = foldHeight(x, y, seed, moment);
      const slope = (foldHeight(x + step, y, seed, moment) - rise) / step / 22;
      const sheen = Math.exp(-((slope - 0.55) ** 2) * 5);
      const lit = (0.42 + 0.24 * Math.tanh(slope) + 0.14 * rise + 0.2 * sheen) * (1 - (0.3 * row) / height);
      shadow.forEach((dark, channel) => {
        pixels[(row * width + column) * 3 + channel] = Math.round(
          dark + ((light[channel] ?? dark) - dark) * lit,
        );
      });
    }
  }
  return sharp(pixels, { raw: { width, height, channels: 3 } });
}
