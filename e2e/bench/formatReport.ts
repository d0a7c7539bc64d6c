import { type Figure, figures, type Readings } from './figures';

function median(values: number[]): number | undefined {
  const sorted = values.toSorted((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  const [below, above] = [sorted[Math.floor(middle)], sorted[Math.ceil(middle)]];
  return below === undefined || above === undefined ? undefined : (below + above) / 2;
}

const format = (value: number | undefined, { unit }: Figure) =>
  value === undefined ? '' : `${value.toFixed(unit === '%' ? 1 : 0)} ${unit.padEnd(2)}`;

const row = (label: string, cells: string[], verdict = '') =>
  `${label.padEnd(50)}${cells.map((cell) => cell.padStart(12)).join('')}  ${verdict}`.trimEnd();

/** The medians of all that was measured, beside their targets. */
export function formatReport(fullSpeed: Readings[], slowed: Readings[], slowdown: number) {
  const rows = Object.entries<Figure>(figures).flatMap(([name, figure]) => {
    const [fast, slow] = [fullSpeed, slowed].map((runs) =>
      median(runs.flatMap((readings: Partial<Record<string, number>>) => readings[name] ?? [])),
    );
    if (fast === undefined) return [];
    const { label, target } = figure;
    const cells = [fast, slow, target].map((value) => format(value, figure));
    return target === undefined ? row(label, cells) : row(label, cells, fast <= target ? 'met' : 'MISSED');
  });
  return [row('', ['Full speed', `${slowdown}× slower`, 'Target']), ...rows].join('\n');
}
