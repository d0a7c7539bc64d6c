/*
 * Takes a guest through a change of the app's icon and on to the live chat, once on each bundle.
 */
import { test } from '@playwright/test';
import { onPhone } from './onPhone';

for (const bundle of ['ios', 'android'] as const) {
  test(
    `a guest changes the app's icon and opens the chat on the ${bundle} bundle`,
    onPhone({ bundle }, async (phone) => {
      await phone.press('tab', 'Account');
      await phone.press('button', 'Choose app icon');
      await phone.press('button', 'App icon, White');
      await phone.press('button', 'Save preferences');
      // Android asks for one more confirmation here, which has to be answered before the journey
      // goes on.
      if (bundle === 'android') await phone.press('button', 'Ok');
      await phone.find('button', 'App icon, Blue');

      await phone.press('button', 'Close modal');
      await phone.press('button', 'Live chat');
      await phone.find('heading', "Let's Chat");
    }),
  );
}
