/*
 * Types into the app's fields the way people do and checks both what the fields show and what the
 * shop receives. One journey composes words in several scripts through a phone-like keyboard and
 * then reads the basket; the other types a card's date and follows the focus from field to field.
 * Composition goes through Chrome's debugging protocol, so the typing helper needs a Chromium
 * browser.
 */
import type { Locator } from '@playwright/test';
import { openProduct } from '@/e2e/support/addToBag';
import { appLink } from '@/e2e/support/appLink';
import { field } from '@/e2e/support/checkout';
import { button } from '@/e2e/support/locators';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';

/** Types as a phone's keyboard does, which changes the word in progress until it is finished. */
async function compose(input: Locator, ...words: string[][]) {
  // The click gives the field the focus. The protocol calls below name no element and act on
  // whatever holds it.
  await input.click();
  const page = input.page();
  const keyboard = await page.context().newCDPSession(page);
  for (const steps of words) {
    for (const text of steps) {
      const end = text.length;
      await keyboard.send('Input.imeSetComposition', { text, selectionStart: end, selectionEnd: end });
    }
    // Inserting the last step ends the composition, so 'kuai' is replaced by '快乐' and not followed
    // by it.
    await keyboard.send('Input.insertText', { text: steps.at(-1) ?? '' });
  }
}

/**
 * 'Zoë' gives 'Z', 'Zo', 'Zoë', one step for a key.
 */
const lettersOf = (word: string) => [...word].map((_, at) => word.slice(0, at + 1));

test('words that a keyboard puts together stay as they are typed, and are sent in plain signs', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await openProduct(app, samples.virtualGiftCard.id);
  await field(page, 'Custom amount').fill('135');
  await page.getByRole('checkbox', { name: 'Include gift message' }).click();

  const message = field(page, 'Add a message');
  await compose(
    message,
    ['s', 'sh', 'sheng', 'sheng r', 'sheng ri', '生日'],
    ['k', 'kuai', '快乐'],
    ['ㅊ', '추', '축'],
  );
  await expect(message).toHaveValue('生日快乐축');
  const name = field(page, 'Recipient’s Name');
  await compose(name, lettersOf('O’Brien'));
  await expect(name).toHaveValue('O’Brien');
  await compose(field(page, 'Senders name'), lettersOf('Renée'), lettersOf(' Zoë'));
  // The curly apostrophe stayed while the name had the focus, and turned straight once the next
  // field was clicked.
  await expect(name).toHaveValue("O'Brien");
  for (const title of ['Recipient’s Email Address', 'Confirm Email Address'])
    await field(page, title).fill('ada@example.com');
  await page.getByTestId('product-cta').click();

  await expect
    .poll(() => sandbox.shop.readBasket()?.lines[0]?.custom)
    .toMatchObject({ c_greeting: '生日快乐축', c_giftTo: "O'Brien", c_giftFrom: 'Renée Zoë' });
});

test('a card’s date leads on as it is typed, and never takes the focus back', async ({ app, page }) => {
  await app.launch();
  await signIn(page);
  await app.openLink(appLink('account/payments'));
  await button(page, 'Add credit card').click();
  const expectCard = async (month: string, year: string, code: string) => {
    for (const [name, text] of Object.entries({ MM: month, YY: year, CVV: code }))
      await expect(field(page, name)).toHaveValue(text);
  };

  await field(page, 'MM').click();
  // All seven digits are typed without another click: 12 fills the month, 45 the year and 737 the
  // code.
  await page.keyboard.type('1245737');
  await expectCard('12', '45', '737');

  await field(page, 'MM').fill('3');
  await field(page, 'CVV').click();
  await expectCard('03', '45', '737');
  // The key goes to whichever field has the focus. 737 becoming 73 shows that padding the month
  // from 3 to 03 left it in the CVV.
  await page.keyboard.press('Backspace');
  await expectCard('03', '45', '73');
});
