import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { onPhone } from './onPhone';

for (const [path, field] of [
  ['sign-in/reset', /email/i],
  ['gift-balance', 'Gift Card Number'],
  ['sign-in', 'Password'],
] as const) {
  test(
    `on an iPhone the page at ${path} ends where the keyboard begins`,
    onPhone({ bundle: 'ios' }, async (phone) => {
      await phone.find('tab', 'Account');
      await phone.openLink(appLink(path));
      const keyboardTop = await phone.showKeyboard();
      const page = phone.views.scrollerOf(await phone.find('textbox', field));
      const { y, height } = phone.views.placeOf(page);
      expect(y + height).toBe(keyboardTop);
    }),
  );
}
