import { Session } from 'node:inspector/promises';
import type { NativeView } from '@/e2e/phones/native/types';
import { Phone } from '@/e2e/phones/Phone';
import { samples } from '@/sandbox/catalogue/samples';
import { createSandbox } from '@/sandbox/createSandbox';
import type { BundleName } from '@/scripts/phoneBundles';
import { countViews } from './countViews';
import type { Readings } from './figures';

const SETTLED_MS = 4000;

const depthOf = (views: NativeView[]): number =>
  views.reduce((depth, { children }) => Math.max(depth, 1 + depthOf(children)), 0);

/** Milliseconds of the bundle's own script, without the sandbox and the faked native side. */
async function timeScript(run: () => Promise<unknown>): Promise<number> {
  const session = new Session();
  session.connect();
  await session.post('Profiler.enable');
  await session.post('Profiler.setSamplingInterval', { interval: 200 });
  await session.post('Profiler.start');
  await run();
  const { nodes, samples: ticks = [], timeDeltas = [] } = (await session.post('Profiler.stop')).profile;
  session.disconnect();

  const isOurs = new Map<number, boolean>();
  // A caller comes before what it calls. What is built into the engine counts for its caller.
  for (const { id, callFrame, children = [] } of nodes) {
    if (callFrame.url) isOurs.set(id, callFrame.url.includes('dist/bundles/'));
    for (const child of children) isOurs.set(child, isOurs.get(id) ?? false);
  }
  return ticks.reduce((sum, id, at) => sum + (isOurs.get(id) ? (timeDeltas[at] ?? 0) : 0), 0) / 1000;
}

/** Calls of the bundle's functions, which are the same on every machine, however busy. */
async function countCalls(run: () => Promise<unknown>): Promise<number> {
  const session = new Session();
  session.connect();
  await session.post('Profiler.enable');
  await session.post('Profiler.startPreciseCoverage', { callCount: true });
  await run();
  const { result } = await session.post('Profiler.takePreciseCoverage');
  session.disconnect();
  const functions = result
    .filter(({ url }) => url.includes('dist/bundles/'))
    .flatMap((script) => script.functions);
  return functions.reduce((sum, { ranges }) => sum + (ranges[0]?.count ?? 0), 0);
}

/** Launches a bundle's app, and opens a listing and a product there. */
async function visit(bundle: BundleName, measure: typeof timeScript): Promise<Readings> {
  let phone!: Phone;
  const launchWork = await measure(async () => {
    phone = await Phone.launch(createSandbox(), { bundle });
    await phone.find('tab', 'Shop');
  });
  const { views } = phone;
  const launchCommits = views.commits;
  const launchViews = countViews(views.roots);

  const open = async (name: string, role: string, content: string) => {
    await phone.wait(SETTLED_MS);
    const before = { commits: views.commits, views: countViews(views.roots) };
    const work = await measure(async () => {
      await phone.press('button', name);
      await phone.find(role, content);
    });
    return { work, commits: views.commits - before.commits, views: countViews(views.roots) - before.views };
  };

  await phone.wait(SETTLED_MS);
  await phone.press('tab', 'Shop');
  const isEmpty = bundle === 'empty';
  if (!isEmpty) {
    await open('Men', 'button', 'Clothing');
    await open('Clothing', 'button', 'Polo Shirts');
  }
  const tile = isEmpty ? 'Item 1' : `Product title: ${samples.polo.name}`;
  const listing = await open('Polo Shirts', 'button', tile);
  const product = isEmpty ? undefined : await open(tile, 'radio', 'M');
  return {
    launchWork,
    launchCommits,
    launchViews,
    listingWork: listing.work,
    listingCommits: listing.commits,
    listingViews: listing.views,
    productWork: product?.work,
    productCommits: product?.commits,
    productViews: product?.views,
    deepestView: depthOf(views.roots),
  };
}

const BUNDLES = ['empty', 'android-release'] as const;

/**
 * A phone's engine interprets the app, where a browser's compiles what runs often. So this runs the phones' release
 * bundle with V8's compilers off, or an app that draws next to nothing with the same libraries.
 */
async function main() {
  const bundle = BUNDLES.find((name) => name === process.argv[2]);
  if (!bundle) throw new Error(`Name one of the bundles: ${BUNDLES.join(', ')}`);
  const timed = await visit(bundle, timeScript);
  // The engine is slower from then on.
  const { launchWork, listingWork, productWork } = await visit(bundle, countCalls);
  const calls = { launchCalls: launchWork, listingCalls: listingWork, productCalls: productWork };
  process.stdout.write(JSON.stringify({ ...timed, ...calls }), () => process.exit());
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
