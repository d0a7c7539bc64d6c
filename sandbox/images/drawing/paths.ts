// Everything is drawn on a sheet 400 wide and 500 high whose centre line is x = 0.
// Paths use absolute commands only and write each point as "x,y", so that they can be mirrored.

export const mirror = (path: string) => path.replace(/(-?[\d.]+),/g, (_, x: string) => `${-Number(x)},`);

/** A path and its mirror image. */
export const both = (path: string) => `${path} ${mirror(path)}`;

/** Closes the right half of an outline, drawn from the centre line back to it, with its left half. */
export function symmetric(half: string): string {
  const steps = half
    .split(/\s*(?=[LQC])/)
    .map((step) => ({ command: step[0], points: step.slice(1).trim().split(/\s+/) }));
  const wayBack = steps
    .slice(1)
    .map(
      ({ command, points }, index) =>
        `${command}${[...points.slice(0, -1).reverse(), steps[index]?.points.at(-1)].join(' ')}`,
    )
    .reverse();
  return `${half} ${mirror(wayBack.join(' '))} Z`;
}

export const box = (left: number, top: number, right: number, bottom: number, radius = 0) =>
  `M${left + radius},${top} L${right - radius},${top} Q${right},${top} ${right},${top + radius} ` +
  `L${right},${bottom - radius} Q${right},${bottom} ${right - radius},${bottom} L${left + radius},${bottom} ` +
  `Q${left},${bottom} ${left},${bottom - radius} L${left},${top + radius} Q${left},${top} ${left + radius},${top} Z`;

/** Joins what `draw` gives for each step from `from` to `to`. */
export function repeat(from: number, to: number, step: number, draw: (position: number) => string): string {
  const count = Math.floor((to - from) / step) + 1;
  return Array.from({ length: count }, (_, index) => draw(from + index * step)).join(' ');
}
