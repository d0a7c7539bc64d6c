import type { FrameLocator } from '@playwright/test';

/**
 * Presses a button of a page in a web view. Playwright waits for a button to stand still only within its own
 * frame, and so would press where it has just been while the modal around the frame is still sliding in.
 */
export async function pressInPage(webPage: FrameLocator, name: string) {
  const target = webPage.getByRole('button', { name, exact: true });
  await target.waitFor();
  // Hovering waits until the frame stands still and nothing covers it.
  await webPage.owner().hover();
  await target.click();
}
