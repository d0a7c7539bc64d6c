import { exportPhones, prebuild } from './checkNativeBuilds';
import { exportWeb } from './exportWeb';
import { installChromium } from './installChromium';
import { buildPhoneBundles } from './phoneBundles';
import { run } from './run';

const steps: Record<string, () => Promise<void>> = {
  types: () => run('npm run --silent types'),
  lint: () => run('npm run --silent lint'),
  unused: () => run('npm run --silent unused'),
  unit: () => run('npm run --silent unit'),
  web: exportWeb,
  phones: exportPhones,
  bundles: () => buildPhoneBundles().then(() => run('npm run --silent bundles')),
  prebuild,
  journeys: () => installChromium().then(() => run('npm run --silent journeys')),
};

/** Runs every step, or those named: `npm test web journeys`. */
async function main(chosen: string[]) {
  for (const name of chosen.length > 0 ? chosen : Object.keys(steps)) {
    const step = steps[name];
    if (!step) throw new Error(`No step is called "${name}". There are: ${Object.keys(steps).join(', ')}`);
    console.log(`\n▸ ${name}`);
    const start = performance.now();
    await step();
    console.log(`✓ ${name} (${Math.round((performance.now() - start) / 1000)} s)`);
  }
}

main(process.argv.slice(2)).catch((error) => {
  console.error(`✗ ${error instanceof Error ? error.message : error}`);
  process.exit(1);
});
