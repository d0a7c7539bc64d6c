import type { Page } from '@playwright/test';

/** Every text, label and field value that a shopper can reach. */
export const wordsOn = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('#root *')]
      .filter((element) => element.checkVisibility({ visibilityProperty: true }))
      .filter((element) => !element.closest('[aria-hidden=true], [inert]'))
      .flatMap((element) => [
        [...element.childNodes].map((node) => (node instanceof Text ? node.data : '')).join(''),
        element.ariaLabel ?? element.getAttribute('title'),
        element instanceof HTMLInputElement && element.value,
      ])
      .filter(Boolean)
      .join('\n'),
  );
