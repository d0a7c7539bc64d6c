import { compileReleases, prebuild } from './checkNativeBuilds';
import { exportRelease, exportWeb } from './exportWeb';
import { installChromium } from './installChromium';
import { buildPhoneBundles } from './phoneBundles';
import { run } from './run';

type Lane = Record<string, () => Promise<unknown>>;

/** The journeys wait on animations for much of their time, so everything else runs beside them. */
const LANES: Lane[] = [
  {
    web: () => Promise.all([exportWeb(), installChromium()]),
    journeys: () => installChromium().then(() => run('npm run --silent journeys')),
  },
  {
    types: () => run('npm run --silent types'),
    lint: () => run('npm run --silent lint'),
    unused: () => run('npm run --silent unused'),
    hermes: compileReleases,
    prebuild,
    bundles: () => buildPhoneBundles(),
    phones: () => run('npm run --silent phones'),
    release: async () => {
      await Promise.all([exportRelease(), installChromium()]);
      await run('playwright test --config e2e/release');
    },
    // The journeys are nearly done by then.
    unit: () => run('npm run --silent unit -- --maxWorkers=100%'),
  },
];

/** Runs the chosen steps of a lane in turn, until one fails. */
async function runLane(lane: Lane, chosen: string[]) {
  for (const [name, step] of Object.entries(lane).filter(([name]) => chosen.includes(name))) {
    console.log(`\n▸ ${name}`);
    const start = performance.now();
    await step();
    console.log(`✓ ${name} (${Math.round((performance.now() - start) / 1000)} s)`);
  }
}

/** Runs every step, or those named: `npm test web journeys`. */
async function main(named: string[]) {
  const names = LANES.flatMap(Object.keys);
  const unknown = named.find((name) => !names.includes(name));
  if (unknown) return [`No step is called "${unknown}". There are: ${names.join(', ')}`];

  const outcomes = await Promise.allSettled(
    LANES.map((lane) => runLane(lane, named.length > 0 ? named : names)),
  );
  return outcomes.flatMap((outcome) => (outcome.status === 'rejected' ? [outcome.reason] : []));
}

// With every processor busy, more threads for each process's garbage only get in one another's way.
process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --v8-pool-size=1`;

void main(process.argv.slice(2)).then((failures) => {
  for (const failure of failures) console.error(`✗ ${failure instanceof Error ? failure.message : failure}`);
  process.exit(failures.length > 0 ? 1 : 0);
});
