/**
 * Mixes each RGB channel of a colour towards one target by a percentage, darkening being the mix
 * towards 0.
 */
export function blend(color: string, target: number, percent: number): string {
  if (color === 'transparent') return color;
  // 34 towards 0 by 15 gives Math.round(-5.1) + 34 = 29, or 1d in hex.
  const mix = (channel: number) => Math.round((target - channel) * (percent / 100)) + channel;

  if (color.length > '#rrggbb'.length) {
    const channels = color.slice('rgb('.length).split(',').slice(0, 3);
    return `rgb(${channels.map((channel) => mix(Number.parseInt(channel, 10))).join(',')})`;
  }
  const rgb = Number.parseInt(color.slice(1), 16);
  const channels = [rgb >> 16, (rgb >> 8) & 0xff, rgb & 0xff];
  return `#${channels.map((channel) => mix(channel).toString(16).padStart(2, '0')).join('')}`;
}

/** Takes "#rrggbb" or "rgb(r,g,b)", and answers in the same form. */
export const darken = (color: string, percent: number) => blend(color, 0, percent);
