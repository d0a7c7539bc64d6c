/*
 * Scrolls a lazily mounted feed until the wanted card can be brought into view.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { shownList } from './editorial';

export const forYouTab = (page: Page) => page.getByRole('tab', { name: 'For You' });

/** The feed mounts only the cards near the view. */
export async function scrollFeedTo(page: Page, target: Locator): Promise<Locator> {
  await expect(async () => {
    // isVisible answers at once, without waiting, so an unmounted card costs one 400-pixel step
    // for each retry.
    if (!(await target.isVisible())) await shownList(page).evaluate((list) => list.scrollBy(0, 400));
    await target.scrollIntoViewIfNeeded({ timeout: 300 });
  }).toPass({ intervals: [100] });
  return target;
}
