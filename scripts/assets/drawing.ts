import { Resvg } from '@resvg/resvg-js';
import sharp, { type Sharp } from 'sharp';
import { LETTERING_FONTS } from './fonts';

/** SVG markup on a canvas measured in points. */
export interface Drawing {
  width: number;
  height: number;
  body: string;
}

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const PIXELS_PER_POINT = 3;
const font = { loadSystemFonts: false, fontFiles: LETTERING_FONTS };

const toSvg = ({ width, height, body }: Drawing): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${body}</svg>`;

/** A box of the given size in the middle of a canvas. */
export const centred = (canvasWidth: number, canvasHeight: number, width: number, height: number): Box => ({
  x: (canvasWidth - width) / 2,
  y: (canvasHeight - height) / 2,
  width,
  height,
});

/** Scales a shape until its ink just fits the box. `shape` is told the scale, so that it can keep its line width. */
export function fit(shape: (scale: number) => string, box: Box): string {
  const ink = new Resvg(toSvg({ width: 2000, height: 2000, body: shape(1000) }), { font }).getBBox();
  if (!ink) throw new Error(`Nothing is drawn by ${shape(1)}`);
  const scale = Math.min(box.width / ink.width, box.height / ink.height);
  const x = box.x + (box.width - ink.width * scale) / 2 - ink.x * scale;
  const y = box.y + (box.height - ink.height * scale) / 2 - ink.y * scale;
  return `<g transform="translate(${x} ${y}) scale(${scale})">${shape(scale)}</g>`;
}

export const FACES = {
  serif: 'font-family="Cormorant Garamond" font-weight="600"',
  geometric: 'font-family="Jost" font-weight="500"',
  bold: 'font-family="DM Sans" font-weight="700"',
  script: 'font-family="Pinyon Script"',
};

/** One line of lettering fitted to a box. `tracking` is in hundredths of the type size. */
export const lettering = (
  text: string,
  face: keyof typeof FACES,
  color: string,
  box: Box,
  tracking = 0,
): string =>
  fit(
    () =>
      `<text x="100" y="200" font-size="100" letter-spacing="${tracking}" fill="${color}" ${FACES[face]}>${text}</text>`,
    box,
  );

export const rectangle = (width: number, height: number, color: string, radius = 0): string =>
  `<rect width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

export function rasterize(drawing: Drawing, zoom = PIXELS_PER_POINT): Buffer {
  return new Resvg(toSvg(drawing), { font, fitTo: { mode: 'zoom', value: zoom } }).render().asPng();
}

export const compress = (picture: Sharp): Promise<Buffer> =>
  picture.png({ palette: true, compressionLevel: 9 }).toBuffer();

export const toPng = (drawing: Drawing, zoom?: number): Promise<Buffer> =>
  compress(sharp(rasterize(drawing, zoom)));
