/** What the overlay can show. Its code loads once, and is there at once from then on. */
export interface OverlayPage<Code> {
  code?: Code;
  load: () => Promise<Code>;
}

function overlayPage<Code>(load: () => Promise<Code>): OverlayPage<Code> {
  const page: OverlayPage<Code> = {
    async load() {
      page.code = await load();
      return page.code;
    },
  };
  return page;
}

export const productPage = overlayPage(() => import('./AnimatedPDP'));
export const storyPage = overlayPage(() => import('./AnimatedDiscoverStory'));
