import type { Page } from '@playwright/test';

declare const commits: { count: number };

/** Call before the launch. Gives a function that tells how often React has changed the page since it was last called. */
export async function watchCommits(page: Page) {
  await page.addInitScript(() => {
    const commits = { count: 0 };
    Object.assign(window, {
      commits,
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        inject: () => 1,
        onCommitFiberRoot: () => void commits.count++,
      },
    });
  });

  return () =>
    page.evaluate(() => {
      const { count } = commits;
      commits.count = 0;
      return count;
    });
}
