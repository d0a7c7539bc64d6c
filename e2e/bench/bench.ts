import { execFile } from 'node:child_process';
import { availableParallelism, loadavg } from 'node:os';
import { parseArgs, promisify } from 'node:util';
import { chromium } from '@playwright/test';
import { launchOptions } from '@/e2e/support/chromium';
import { exportWeb } from '@/scripts/exportWeb';
import { installChromium } from '@/scripts/installChromium';
import { type BundleName, buildPhoneBundles } from '@/scripts/phoneBundles';
import { discover, feed, forYou, orders } from './contentScenarios';
import type { Readings } from './figures';
import { formatGrowth, formatReport } from './formatReport';
import { productHeap, storyHeap } from './heapScenarios';
import { rest } from './restScenario';
import { bag, launch, listing, scrolling, typing } from './scenarios';
import { type Scenario, visit } from './visit';

/** These need a quiet machine. */
const timed = { launch, listing, bag, scrolling, typing, forYou, discover, feed, orders };
/** These don't depend on the processor, so each runs once. */
const counted = { rest, productHeap, storyHeap };
const scenarios: Record<string, Scenario> = { ...timed, ...counted };
const groups: Record<string, object> = { timed, counted };
const execute = promisify(execFile);

/** The baseline has no screens for the others. */
const onBaseline = [launch, listing, bag, scrolling, typing, productHeap];

// `npm run bench -- --runs 9 --skip-build launch bag` measures only those, on the last build.
// The name of a group stands for all of its scenarios, `phone` for the first table, and `grow` for what presses cost
// shoppers who have more and more.
const { values: options, positionals: chosen } = parseArgs({
  allowPositionals: true,
  options: {
    runs: { type: 'string', default: '3' },
    'skip-build': { type: 'boolean', default: false },
    // The targets are for the default.
    slowdown: { type: 'string', default: '4' },
    // The folder of an earlier commit's web export, which is measured turn about with this build.
    baseline: { type: 'string' },
  },
});

function findScenario(name: string) {
  const scenario = scenarios[name];
  if (scenario) return { name, scenario };
  const names = Object.keys({ ...groups, ...scenarios }).join(', ');
  throw new Error(`No scenario is called "${name}". There are: ${names}`);
}

/**
 * In processes whose engine only interprets, as a phone's does. Each app has one of its own in each run: the targets are for an
 * engine that meets every function for the first time, and has nothing of another app to clear away.
 */
async function measurePhone() {
  if (!options['skip-build']) await buildPhoneBundles(['android-release', 'empty']);
  const emptyApp: Readings[] = [];
  const app: Readings[] = [];
  const flags = ['--no-opt', '--no-sparkplug', '--no-maglev'];
  const measure = async (bundle: BundleName, into: Readings[]) => {
    const { stdout } = await execute('npx', ['tsx', ...flags, 'e2e/bench/phoneWork.ts', bundle]);
    into.push(JSON.parse(stdout));
  };
  for (let run = 0; run < Number(options.runs); run++) {
    await measure('empty', emptyApp);
    await measure('android-release', app);
  }
  console.log(`\n${formatReport({ 'Empty app': emptyApp, Now: app })}\n`);
  console.log(
    'Script times include the first compilation of each function, which a phone does at build time.',
  );
}

/** Only counts, so the three shoppers can come at once, and a busy machine changes nothing. */
async function measureGrowth() {
  if (!options['skip-build']) await buildPhoneBundles(['android']);
  const shop = async (at: number) =>
    JSON.parse((await execute('npx', ['tsx', 'e2e/bench/growth.ts', String(at)])).stdout);
  const [Few, Some, Many] = await Promise.all([0, 1, 2].map(shop));
  console.log(`\n${formatGrowth({ Few, Some, Many })}\n`);
}

/** Names each part as it begins, and says how long the rest takes, going by those before it. */
function announceParts(count: number) {
  const start = performance.now();
  let done = 0;
  return (name: string) => {
    const minutes = Math.ceil((((performance.now() - start) / done) * (count - done)) / 60_000);
    console.log(`▸ ${name}${done > 0 ? ` (about ${minutes} min left)` : ''}`);
    done += 1;
  };
}

async function main() {
  const names = chosen.length > 0 ? chosen : ['phone', 'grow', ...Object.keys(groups)];
  const onPhone = names.filter((name): boolean => name === 'phone' || name === 'grow');
  const plan = names
    .filter((name) => !onPhone.includes(name))
    .flatMap((name) => (groups[name] ? Object.keys(groups[name]) : name))
    .map(findScenario);

  console.log('Leave the machine alone meanwhile: what else runs slows down what is measured.');
  const announce = announceParts(onPhone.length + plan.length);
  for (const name of onPhone) {
    announce(name);
    await (name === 'phone' ? measurePhone() : measureGrowth());
  }
  if (plan.length === 0) return;
  if (!options['skip-build']) {
    console.log('▸ build');
    await exportWeb();
  }
  await installChromium();

  const slowdown = Number(options.slowdown);
  const current: Readings[] = [];
  const baseline: Readings[] = [];
  const { args, ...browserOptions } = launchOptions();
  const browser = await chromium.launch({ ...browserOptions, args: [...args, '--js-flags=--expose-gc'] });
  try {
    for (const { name, scenario } of plan) {
      announce(name);
      const measure = (build: string, into: Readings[]) =>
        visit(browser, { build, slowdown }, scenario).then(
          (readings) => into.push(readings),
          // The other scenarios go on, so that minutes of measuring are not lost.
          (error) => {
            console.error(`✗ ${name} on ${build}:`, error);
            process.exitCode = 1;
          },
        );
      for (let at = 0; at < (name in timed ? Number(options.runs) : 1); at++) {
        if (options.baseline && onBaseline.includes(scenario)) await measure(options.baseline, baseline);
        await measure('dist/web', current);
      }
    }
  } finally {
    await browser.close();
  }
  console.log(
    `\n${formatReport(baseline.length > 0 ? { Baseline: baseline, Now: current } : { Now: current })}\n`,
  );
  const load = `${loadavg()[1]?.toFixed(1)} on ${availableParallelism()} processors`;
  console.log(`Times are medians of ${options.runs} runs, slowed ${slowdown} times. Load average ${load}.`);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
