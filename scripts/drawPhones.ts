import { rm } from 'node:fs/promises';
import { installChromium } from './installChromium';
import { buildPhoneBundles } from './phoneBundles';
import { run } from './run';

/** Draws what the phone tests see into `dist/pictures`, a folder for each test, for a look at every screen. */
async function main() {
  await installChromium();
  await buildPhoneBundles();
  await rm('dist/pictures', { recursive: true, force: true });
  await run('PICTURES=1 npm run --silent phones');
}

void main();
