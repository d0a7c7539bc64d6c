/*
 * Lists the paths of loaded shop pictures, read inside the browser page.
 */
import type { Page } from '@playwright/test';

/** The shop's pictures in the window, by their paths. */
export const shownPictures = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('img')]
      .filter((picture) => {
        const { top, left, right } = picture.getBoundingClientRect();
        if (picture.closest('[inert]')) return false;
        // naturalWidth stays 0 until a picture's size is known, and when loading fails, so such
        // pictures are left out.
        return top < innerHeight && left < innerWidth && right > 0 && picture.naturalWidth > 0;
      })
      .map(({ currentSrc }) => new URL(currentSrc).pathname)
      .filter((path) => path.startsWith('/images/')),
  );
