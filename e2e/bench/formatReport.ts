import { type Figure, figures, type Readings, recordedBaseline } from './figures';

type Runs = Partial<Record<string, number>>[];

function median(runs: Runs, name: string): number | undefined {
  const sorted = runs.flatMap((readings) => readings[name] ?? []).toSorted((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  const [below, above] = [sorted[Math.floor(middle)], sorted[Math.ceil(middle)]];
  return below === undefined || above === undefined ? undefined : (below + above) / 2;
}

const limitOf = ({ target }: Figure, baseline: Runs) =>
  typeof target === 'object'
    ? target.share * (median(baseline, target.of) ?? recordedBaseline[target.of])
    : target;

const format = (value: number | undefined, { unit }: Figure) =>
  value === undefined ? '' : `${value.toFixed(unit === '%' ? 1 : 0)} ${unit.padEnd(2)}`;

const row = (label: string, cells: string[], verdict = '') =>
  `${label.padEnd(50)}${cells.map((cell) => cell.padStart(12)).join('')}  ${verdict}`.trimEnd();

/** The medians of all that was measured, beside their targets. Any column before `Now` is what it is compared with. */
export function formatReport({ Now: current, ...others }: { Now: Readings[]; [column: string]: Readings[] }) {
  const baseline = Object.values(others).flat();
  const columns = { ...others, Now: current };
  const rows = Object.entries<Figure>(figures).flatMap(([name, figure]) => {
    const now = median(current, name);
    if (now === undefined) return [];
    const limit = limitOf(figure, baseline);
    const values = [...Object.values(columns).map((runs) => median(runs, name)), limit];
    const cells = values.map((value) => format(value, figure));
    return limit === undefined
      ? row(figure.label, cells)
      : row(figure.label, cells, now <= limit ? 'met' : 'MISSED');
  });
  return [row('', [...Object.keys(columns), 'Target']), ...rows].join('\n');
}

export type GrowthReadings = [label: string, value: number][];

/** What the same presses cost shoppers who have few, some and many things. */
export function formatGrowth(columns: Record<string, GrowthReadings>) {
  const [first = []] = Object.values(columns);
  const rows = first.map(([label], at) =>
    row(
      label,
      Object.values(columns).map((readings) => String(readings[at]?.[1])),
    ),
  );
  return [row('', Object.keys(columns)), ...rows].join('\n');
}
