import type { Page } from '@playwright/test';
import { card } from '@/e2e/support/editorial';
import { listingLink, tileTitles } from '@/e2e/support/listing';
import { sampleCategories } from '@/sandbox/catalogue/samples';
import { sampleStory } from './contentScenarios';
import { measureHeap } from './measureHeap';
import type { Content, Stopwatch } from './stopwatch';
import type { Scenario, Visit } from './visit';

declare const stopwatch: Stopwatch;

const OPENINGS = 50;
const QUIET_MS = 3000;

interface Opening {
  /** The element to press is the `nth` of these. */
  trigger: Content;
  nth?: number;
  /** What shows that the page is open. */
  content: Content;
  /** The selector of its back button, which is gone once it has closed. */
  back: string;
}

/** Driven from inside the page, as the driver's own ways of finding things would fill the heap too. */
const openAndClose = (page: Page, opening: Opening) =>
  page.evaluate(async ({ trigger, nth = 0, content, back }) => {
    [...document.querySelectorAll<HTMLElement>(trigger.selector)]
      .filter((found) => found.textContent.includes(trigger.text ?? ''))
      [nth]?.click();
    await stopwatch.drawn(content);
    document.querySelector<HTMLElement>(back)?.click();
    await stopwatch.drawn({ selector: `body:not(:has(${back}))` });
  }, opening);

async function waitForQuiet({ page, sandbox }: Visit) {
  for (let seen = -1; seen < sandbox.requests.length; ) {
    seen = sandbox.requests.length;
    await page.waitForTimeout(QUIET_MS);
  }
}

/** In per cent. Counts from when the start-up's data and the script of one opening have arrived. */
async function heapGrowth(visit: Visit, open: (count: number) => Promise<void>) {
  const { devTools } = visit;
  await waitForQuiet(visit);
  await open(0);
  await waitForQuiet(visit);
  const before = await measureHeap(devTools);
  for (let count = 1; count <= OPENINGS; count++) await open(count);
  // The last page may still be on its way out.
  await waitForQuiet(visit);
  return ((await measureHeap(devTools)) / before - 1) * 100;
}

export const productHeap: Scenario = async (visit) => {
  const { app, page } = visit;
  await app.launch({ link: listingLink(sampleCategories.of120) });
  await tileTitles(page).first().waitFor();
  const open = (count: number) =>
    openAndClose(page, {
      trigger: { selector: '[aria-label^="Product title"]' },
      nth: count % 4,
      content: { selector: '[data-testid=product-overlay]', text: 'Share App Feedback' },
      back: '[data-testid=product-overlay] [aria-label=Back]',
    });
  return { productHeap: await heapGrowth(visit, open) };
};

export const storyHeap: Scenario = async (visit) => {
  const { app, page } = visit;
  await app.launch();
  await page.getByRole('tab', { name: 'Discover' }).click();
  await page.getByRole('tab', { name: sampleStory.scene, exact: true }).click();
  await card(page, sampleStory.title).first().hover();
  const open = () =>
    openAndClose(page, {
      trigger: { selector: '[role=button]:not([aria-hidden=true] *)', text: sampleStory.title },
      content: { selector: '#root', text: sampleStory.text },
      back: '[aria-label=Back]',
    });
  return { storyHeap: await heapGrowth(visit, open) };
};
