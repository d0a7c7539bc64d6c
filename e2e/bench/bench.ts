import { availableParallelism, loadavg } from 'node:os';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { launchOptions } from '@/e2e/support/chromium';
import { exportWeb } from '@/scripts/exportWeb';
import { installChromium } from '@/scripts/installChromium';
import type { Readings } from './figures';
import { formatReport } from './formatReport';
import { bag, launch, listing, memory, type Scenario, scrolling, typing } from './scenarios';
import { visit } from './visit';

const SLOWDOWN = 4;

const scenarios: Record<string, Scenario> = { launch, listing, bag, scrolling, typing, memory };

// `npm run bench -- --runs 9 --skip-build launch bag` measures only those, on the last build.
const { values: options, positionals: chosen } = parseArgs({
  allowPositionals: true,
  options: { runs: { type: 'string', default: '3' }, 'skip-build': { type: 'boolean', default: false } },
});

function findScenario(name: string) {
  const scenario = scenarios[name];
  if (!scenario)
    throw new Error(`No scenario is called "${name}". There are: ${Object.keys(scenarios).join(', ')}`);
  return { name, scenario };
}

async function main() {
  const plan = (chosen.length > 0 ? chosen : Object.keys(scenarios)).map(findScenario);
  if (!options['skip-build']) {
    console.log('▸ build');
    await exportWeb();
  }
  await installChromium();

  const fullSpeed: Readings[] = [];
  const slowed: Readings[] = [];
  const browser = await chromium.launch(launchOptions());
  try {
    for (const { name, scenario } of plan) {
      console.log(`▸ ${name}`);
      // The heap does not depend on the processor, and one run takes minutes.
      const isTimed = scenario !== memory;
      for (let run = 0; run < (isTimed ? Number(options.runs) : 1); run++) {
        fullSpeed.push(await visit(browser, 1, scenario));
        if (isTimed) slowed.push(await visit(browser, SLOWDOWN, scenario));
      }
    }
  } finally {
    await browser.close();
    // Also after a scenario has failed, so that minutes of measuring are not lost.
    console.log(`\n${formatReport(fullSpeed, slowed, SLOWDOWN)}\n`);
  }
  const load = `${loadavg()[1]?.toFixed(1)} on ${availableParallelism()} processors`;
  console.log(`Medians of ${options.runs} runs; the heap is measured once. Load average ${load}.`);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
