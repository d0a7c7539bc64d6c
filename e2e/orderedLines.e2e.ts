/*
 * Buys one product or set of products per test through the app and checks the order twice: the
 * lines stored by the sandbox shop, then the words and picture the shopper sees when opening that
 * order. A table describes the purchases, each with its own steps into the bag and the values
 * expected afterwards. The loop at the end turns the table into tests, which share one route:
 * launch, sign in, choose, open the bag, pay, then compare. What is typed or picked in the steps
 * has to agree with the expected lines and history of the same entry, so change them together.
 */
import { omit } from 'es-toolkit/object/omit';
import type { App } from '@/e2e/support/App';
import { orderCard } from '@/e2e/support/account';
import { addToBag, chooseVariant, openProduct } from '@/e2e/support/addToBag';
import { appLink } from '@/e2e/support/appLink';
import { openBag } from '@/e2e/support/bag';
import { billingTexts, checkOutAsMember, field } from '@/e2e/support/checkout';
import { confirmedOrderNumber } from '@/e2e/support/confirmation';
import { button, option } from '@/e2e/support/locators';
import { placeOrderButton, SECURITY_CODE } from '@/e2e/support/payment';
import { proceedToCheckout } from '@/e2e/support/paymentChoices';
import type { Brand } from '@/e2e/support/routeSamples';
import { openSearch, openShopTab } from '@/e2e/support/shop';
import { signIn } from '@/e2e/support/signIn';
import { searchStores, storeCard } from '@/e2e/support/stores';
import { expect, test } from '@/e2e/support/test';
import { wordsOn } from '@/e2e/support/wordsOn';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import type { Line } from '@/sandbox/shop/types';

const { polo, fitSet, towel, sheeting, monogram, lamp, designed, partnerDesigned } = samples;
const { virtualGiftCard, giftCard, customGiftCard, donation } = samples;

/**
 * The id is left out because the test strips it from the stored lines before comparing them.
 */
type OrderedLine = Omit<Line, 'id'>;

interface Kind {
  name: string;
  /**
   * When left out, the kind runs for both brands, because the filter at the end falls back to the
   * brand at hand.
   */
  only?: Brand;
  /** From the product's page into the bag. */
  choose(app: App): Promise<unknown>;
  /** What the shop's order holds, field by field. */
  lines: OrderedLine[];
  /**
   * Compared even when left out, so an order that isn't picked up must have no store here.
   */
  pickUpStoreId?: string;
  /**
   * Decides how the order is paid: true skips the delivery steps and goes through
   * payWithoutDelivery, otherwise checkOutAsMember is used.
   */
  needsNoParcel?: boolean;
  /** What the order's history says. */
  history: RegExp;
  /** Part of the address of its picture there. */
  picture?: string;
}

/**
 * The spread is shallow, so a custom given by the caller replaces the default one as a whole. That
 * is why entries repeat c_isMonogramProduct when they add c_masterProdId, and why the gift box
 * passes an empty object to expect no custom fields. The undefined storeId matches a stored line
 * without that key, but a line with a store fails.
 */
const aLine = (variantId: string, line: Partial<OrderedLine> = {}): OrderedLine => ({
  variantId,
  quantity: 1,
  storeId: undefined,
  gift: false,
  options: [],
  custom: { c_isMonogramProduct: false },
  ...line,
});

/**
 * Only a visible button counts, as a hidden match would make the click ambiguous.
 */
const pressAdd = ({ page }: App) => page.getByTestId('product-cta').filter({ visible: true }).click();

/**
 * For products that answer with the dialog. Gift cards and donations open the bag instead, so
 * their steps use pressAdd and wait for the bag.
 */
async function addWithConfirmation(app: App) {
  await pressAdd(app);
  await expect(app.page.getByRole('dialog', { name: 'Item Added to Bag' })).toBeVisible();
}

/**
 * Expects the row to start at zero: after the first click it must show 1, after the second 2. A
 * row that starts at 1 would fail on the first check.
 */
async function increase({ page }: App, size: string, times = 1) {
  const row = page.getByRole('group', { name: size, exact: true });
  for (let units = 1; units <= times; units++) {
    await button(row, 'Increase product quantity').click();
    // Waiting for each new count keeps the next click from landing before the previous one has
    // taken effect. The exact match stops 1 from being found inside a longer text.
    await expect(row.getByText(String(units), { exact: true })).toBeVisible();
  }
}

/**
 * The name feeds the message, the recipient and the email, and anEGiftCard builds the same values
 * again for the comparison. A change to a text here needs the same change there.
 */
async function addEGiftCard(app: App, name: string, amount: string) {
  const { page } = app;
  await openProduct(app, virtualGiftCard.id);
  await option(page, amount).click();
  await page.getByRole('checkbox', { name: 'Include gift message' }).click();
  await field(page, 'Add a message').fill(`For ${name}`);
  await field(page, 'Recipient’s Name').fill(name);
  // Both fields get the same value, with the name in lower case, so Ada becomes ada before the at
  // sign.
  for (const title of ['Recipient’s Email Address', 'Confirm Email Address'])
    await field(page, title).fill(`${name.toLowerCase()}@example.com`);
  await field(page, 'Senders name').fill('Maya');
  await pressAdd(app);
  await expect(page.getByTestId('bag').filter({ visible: true })).toBeVisible();
}

/**
 * Takes the amount as a number, where the page offers it as text: choosing $100 must be stored as
 * 100. Because custom is replaced, a stored c_isMonogramProduct or c_masterProdId would fail the
 * comparison.
 */
const anEGiftCard = (name: string, amount: number) =>
  aLine(virtualGiftCard.variantId, {
    custom: {
      c_isVGC: true,
      c_greeting: `For ${name}`,
      c_giftTo: name,
      c_giftFrom: 'Maya',
      c_giftRecipientEmail: `${name.toLowerCase()}@example.com`,
      c_gcPrice: amount,
    },
  });

/**
 * The order within lines matters, since arrays are compared position by position. In the history
 * patterns a line break means that the next line follows directly, while the repeated group skips
 * whole lines, as between the two towel sizes.
 */
const KINDS: Kind[] = [
  {
    name: 'a polo',
    choose: (app) => addToBag(app),
    lines: [aLine(polo.variantId, { custom: { c_isMonogramProduct: false, c_masterProdId: polo.id } })],
    history: new RegExp(`${polo.name}\nColor: Navy\nSize: M\n#${polo.variantId}\nQTY: 1`),
  },
  {
    name: 'a polo in a gift box, with a message',
    async choose(app) {
      const { page } = app;
      await addToBag(app);
      // The gift options are set in the bag, after adding, so the same line has to gain the box
      // and the message. The box itself becomes a second line of the order.
      await openBag(app);
      await page.getByRole('button', { name: /^Gift Options/ }).click();
      await page.getByRole('checkbox', { name: 'Add gift box' }).click();
      await page.getByRole('checkbox', { name: 'Add gift message' }).click();
      for (const [name, text] of [
        ['Greeting', 'Dear Ann'],
        ['Message Line 1', 'Enjoy'],
        ['Message Line 2', 'it'],
        ['Sender', 'Bo'],
      ] as const)
        await field(page, name).fill(text);
    },
    lines: [
      aLine(polo.variantId, {
        gift: true,
        custom: {
          c_isMonogramProduct: false,
          c_masterProdId: polo.id,
          c_hasGiftBox: true,
          c_greeting: 'Dear Ann',
          c_message1: 'Enjoy',
          c_message2: 'it',
          c_sender: 'Bo',
        },
      }),
      aLine(samples.giftBox.variantId, { custom: {} }),
    ],
    history: new RegExp(`#${polo.variantId}\n.*gift box.*\n(.*\n)*QTY: 1`, 'i'),
  },
  {
    name: 'a polo that is picked up',
    async choose(app) {
      const { page } = app;
      // The variant is chosen before the store, and adding happens through the store's own button.
      // The store must then appear both on the line and on the order as a whole.
      await chooseVariant(app, polo.variantId);
      await button(page, 'Find in store').click();
      await searchStores(page);
      await button(storeCard(page, 'SoHo'), 'Pick up here').click();
      await expect(page.getByRole('dialog', { name: 'Item Added to Bag' })).toBeVisible();
    },
    lines: [
      aLine(polo.variantId, {
        storeId: sampleStores.alsoStocked,
        custom: { c_isMonogramProduct: false, c_masterProdId: polo.id },
      }),
    ],
    pickUpStoreId: sampleStores.alsoStocked,
    needsNoParcel: true,
    history: new RegExp(`#${polo.variantId}\nQTY: 1(.*\n)*84 Greene Street`),
  },
  {
    name: 'a shirt in another fit',
    only: 'tamsel',
    async choose(app) {
      await openProduct(app, fitSet.id);
      // Choosing another fit leads to a different product than the one opened: the line holds
      // variant 100022103 of product 100022, and the id of the opened set is kept only in
      // c_tamselProductSetID.
      await option(app.page, 'Custom Slim').click();
      await option(app.page, 'M').click();
      await addWithConfirmation(app);
    },
    lines: [
      aLine('100022103', {
        custom: { c_isMonogramProduct: false, c_masterProdId: '100022', c_tamselProductSetID: fitSet.id },
      }),
    ],
    history: /Size: M\n#100022103\nQTY: 1/,
  },
  {
    name: 'a monogrammed shirt, whose size was chosen again',
    async choose(app) {
      const { page } = app;
      await chooseVariant(app, '100009104');
      await page.getByRole('button', { name: /monogram|personalize/i }).click();
      await option(page, 'Embroidery Color - Red').click();
      await option(page, 'Placement - Chest').click();
      await option(page, 'Embroidery Style - Script').click();
      // Typed in small letters on purpose for the comparison: the order must hold ML.
      await field(page, 'Enter Text').fill('ml');
      await button(page, 'Apply $10.00').click();
      // The size is picked after the monogram has been applied, which must survive the change. The
      // expected line has the variant for M together with all four monogram options.
      await option(page, 'M').click();
      await addWithConfirmation(app);
    },
    lines: [
      aLine(monogram.variantId, {
        options: [
          { id: 'monogramType', valueId: 'Yes' },
          { id: 'OMS_TC1', valueId: 'C3822' },
          { id: 'OMS_PL1', valueId: 'CHEST' },
          { id: 'OMS_CT1', valueId: 'SCR2' },
        ],
        custom: { c_isMonogramProduct: true, c_productIntitials: 'ML', c_masterProdId: monogram.id },
      }),
    ],
    history: new RegExp(`Size: M\n#${monogram.variantId}\nQTY: 1`),
  },
  {
    name: 'towels in two sizes',
    async choose(app) {
      await openProduct(app, towel.id);
      // Both rows are filled before a single press, which must yield two lines: two hand towels
      // first, then one bath towel.
      await increase(app, 'Hand Towel', 2);
      await increase(app, 'Bath Towel');
      await addWithConfirmation(app);
    },
    lines: [
      aLine('100030102', {
        quantity: 2,
        custom: { c_isMonogramProduct: false, c_masterProdId: towel.id },
      }),
      aLine(towel.variantId, { custom: { c_isMonogramProduct: false, c_masterProdId: towel.id } }),
    ],
    history: new RegExp(
      `Size: Hand Towel\n#100030102\nQTY: 2(.*\n)*Size: Bath Towel\n#${towel.variantId}\nQTY: 1`,
    ),
  },
  {
    name: 'a fitted sheet',
    async choose(app) {
      const { page } = app;
      await openProduct(app, sheeting.id);
      const row = page.getByRole('group', { name: 'Fitted', exact: true });
      // The size comes before the quantity, so that the unit added below counts for the Queen
      // sheet.
      await row.getByRole('button', { name: 'Product size picker' }).first().click();
      await option(page, 'Queen').click();
      // A failed click is ignored after two seconds, so the step goes on whether or not the picker
      // asks for confirmation. If the size was not taken, the comparison of the line reveals it.
      await button(page, 'Apply')
        .click({ timeout: 2000 })
        .catch(() => undefined);
      await increase(app, 'Fitted');
      await addWithConfirmation(app);
    },
    lines: [
      aLine(sheeting.variantId, { custom: { c_isMonogramProduct: false, c_masterProdId: sheeting.id } }),
    ],
    history: new RegExp(`Size: Queen Fitted\n#${sheeting.variantId}\nQTY: 1`),
  },
  {
    name: 'a lamp',
    async choose(app) {
      await openProduct(app, lamp.id);
      await option(app.page, 'Color - Natural Brass').click();
      await addWithConfirmation(app);
    },
    lines: [aLine(lamp.variantId, { custom: { c_isMonogramProduct: false, c_masterProdId: lamp.id } })],
    history: new RegExp(`#${lamp.variantId}\nQTY: 1`),
  },
  {
    name: 'a cap of the shopper’s own design',
    async choose(app) {
      const designer = await openDesigner(app, designed);
      await option(designer, 'Red').click();
      // Color and text form the recipe. Red/MAYA has eight bytes, which base64 turns into twelve
      // characters ending in one equals sign, and the expected c_fluidRecipeId lacks that sign.
      await designer.getByRole('textbox').fill('MAYA');
      await button(designer, 'Add to Bag').click();
      await expect(app.page.getByTestId('bag').filter({ visible: true })).toContainText(designed.name);
    },
    lines: [
      aLine(designed.variantId, {
        custom: {
          c_cyoProductId: designed.id,
          c_fluidRecipeId: btoa('Red/MAYA').replace('=', ''),
          c_fluidImageURL: expect.stringContaining('~red_'),
          c_gcPrice: 15,
        },
      }),
    ],
    history: new RegExp(`#${designed.variantId}\nQTY: 1\n\\$65.00`),
    picture: '~red_',
  },
  {
    name: 'a scarf from the partner’s designer',
    async choose(app) {
      // The partner's controls sit one level deeper, in a frame inside the designer's frame, so
      // the locator has to enter both.
      const frame = (await openDesigner(app, partnerDesigned)).frameLocator('iframe');
      // No text is entered, so the expected recipe ends after the slash. Camel/ has six bytes,
      // which base64 encodes without padding, so nothing needs stripping here.
      await option(frame, 'Camel').click();
      await button(frame, 'Add to Bag').click();
      await expect(app.page.getByTestId('bag').filter({ visible: true })).toContainText(partnerDesigned.name);
    },
    lines: [
      aLine(partnerDesigned.variantId, {
        custom: {
          c_unmadeColorValue: 'Camel',
          c_unmadeRecipeId: btoa('Camel/'),
          c_unmadeImageURL: expect.stringContaining('~camel_'),
        },
      }),
    ],
    history: new RegExp(`#${partnerDesigned.variantId}\nQTY: 1\n\\$195.00`),
    picture: '~camel_',
  },
  {
    name: 'e-gift cards for two people',
    async choose(app) {
      // Both cards are the same variant, yet they must stay separate lines of quantity 1, each
      // with its own recipient and price.
      await addEGiftCard(app, 'Ada', '$100');
      await addEGiftCard(app, 'Grace', '$250');
    },
    lines: [anEGiftCard('Ada', 100), anEGiftCard('Grace', 250)],
    needsNoParcel: true,
    history: new RegExp(`#${virtualGiftCard.variantId}\nQTY: 1\n\\$100.00(.*\n)*QTY: 1\n\\$250.00`),
  },
  {
    name: 'a gift card by mail',
    async choose(app) {
      await openProduct(app, giftCard.id);
      // The amount decides the product: the page opened is that of giftCard, but $75 is ordered as
      // the variant of customGiftCard, with the price in c_customPGCPrice.
      await option(app.page, '$75').click();
      await pressAdd(app);
      await expect(app.page.getByTestId('bag').filter({ visible: true })).toBeVisible();
    },
    lines: [
      aLine(customGiftCard.variantId, {
        custom: { c_isCustomPGC: true, c_greeting: '', c_customPGCPrice: 75 },
      }),
    ],
    history: new RegExp(`#${customGiftCard.variantId}\nQTY: 1\n\\$75.00`),
  },
  {
    name: 'a donation',
    async choose(app) {
      await openProduct(app, donation.id);
      await option(app.page, '$25').click();
      await pressAdd(app);
      await expect(app.page.getByTestId('bag').filter({ visible: true })).toBeVisible();
    },
    needsNoParcel: true,
    lines: [aLine(donation.variantId, { custom: { c_gcPrice: 25, c_isDonationProductitem: true } })],
    history: new RegExp(`#${donation.variantId}\nQTY: 1\n\\$25.00`),
  },
];

/** From the search, as a product that is designed has no page of its own. Gives the designer's frame. */
async function openDesigner({ page }: App, { name }: { name: string }) {
  await openShopTab(page);
  const search = await openSearch(page);
  await search.field.fill(name);
  // The search is submitted with Enter, and the first result whose title has the name is opened,
  // as several may match.
  await search.field.press('Enter');
  await button(page, `Product title: ${name}`).first().click();
  return page.locator('iframe').filter({ visible: true }).contentFrame();
}

/** Without a parcel, the payment asks for the address that the delivery would have given. */
async function payWithoutDelivery({ page }: App) {
  await proceedToCheckout(page);
  const proceed = button(page, 'Save & Continue');
  // The payment step may need one more press of the button or may already be open. Each attempt
  // looks at the current state, and the one second limits let a missed click or a late screen lead
  // to another attempt instead of a failure.
  await expect(async () => {
    if (await proceed.isVisible()) await proceed.click({ timeout: 1000 });
    await expect(placeOrderButton(page)).toBeVisible({ timeout: 1000 });
  }).toPass();
  for (const [name, text] of Object.entries(billingTexts)) await field(page, name).fill(text);
}

// Every kind without a brand of its own gives two tests, one on each system. With 13 kinds, one of
// them for tamsel only, that makes 12 tests for qm and 13 for tamsel.
for (const [brand, os] of [
  ['qm', 'ios'],
  ['tamsel', 'android'],
] as const) {
  for (const {
    name,
    choose,
    lines,
    pickUpStoreId,
    needsNoParcel,
    history,
    picture = '/images/',
  } of KINDS.filter(({ only = brand }) => only === brand)) {
    test(`${brand}: ${name} is ordered as chosen`, async ({ app, page, sandbox }) => {
      await app.launch({ brand, os });
      await signIn(page);
      await choose(app);
      await openBag(app);
      if (needsNoParcel) await payWithoutDelivery(app);
      else await checkOutAsMember(app);
      await field(page, 'CVV').fill(SECURITY_CODE);
      await placeOrderButton(page).click();
      const number = await confirmedOrderNumber(page);

      // Without an order the basket is undefined, so the comparison below fails with a readable
      // difference instead of an error while destructuring.
      const { basket } = sandbox.shop.orders[0] ?? {};
      expect(basket?.lines.map((line) => omit(line, ['id']))).toEqual(lines);
      expect(basket?.pickUpStoreId).toBe(pickUpStoreId);

      await app.openLink(appLink('account'));
      await button(orderCard(page, { number }), 'View order').click();
      // Polled, because the order's details may still be loading after the click.
      await expect.poll(() => wordsOn(page)).toMatch(history);
      // A kind without its own picture only needs some visible image whose address contains the
      // default part. The designed products must show the picture of their chosen color.
      await expect(page.locator(`img[src*="${picture}"]`).filter({ visible: true }).first()).toBeVisible();
    });
  }
}
