import { signIn } from '@/e2e/phones/onPhone';
import { Phone } from '@/e2e/phones/Phone';
import { appLink } from '@/e2e/support/appLink';
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { sampleCategories, sampleStores } from '@/sandbox/catalogue/samples';
import { createSandbox, type Sandbox } from '@/sandbox/createSandbox';
import { addToWishlist } from '@/sandbox/shop/customers/wishlist';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { countViews } from './countViews';
import type { GrowthReadings } from './formatReport';
import { watchDrawings } from './watchDrawings';

/** What the three shoppers of the table have. */
const AMOUNTS = { wishes: [10, 100, 300], lines: [5, 20, 50], pages: [2, 10, 20] };

const SETTLED_MS = 4000;
const SLOW_ANSWER_MS = 1000;

const STORE = sampleStores.stocked;

const archive = productsIn(sampleCategories.of2000).filter(({ variants }) => variants.length > 0);

const firstName = archive[0]?.name ?? '';

function fill({ shop }: Sandbox, wishes: number, lines: number) {
  const { id: memberId } = shopSamples.member;
  const member = shop.members.get(memberId);
  shop.dropProductLists();
  for (const { id } of archive.slice(0, wishes)) if (member) addToWishlist(member, id);
  for (const { variants } of archive.slice(0, lines)) {
    const id = variants[0]?.id ?? '';
    for (const storeId of [undefined, STORE]) shop.stock.set(id, 50, storeId);
    shop.putInBasket(memberId, id, 1, { storeId: STORE });
  }
}

interface Counted {
  press: string;
  /** How much of what the press could redraw there is. */
  amount: number;
  /** What draws each of them. */
  component: string;
}

/** Runs the phones' script for a member who has this much, and counts what each press asks, draws and leaves. */
async function measure(at: number) {
  const [wishes = 0, lines = 0, pages = 0] = Object.values(AMOUNTS).map((amounts) => amounts[at]);
  const sandbox = createSandbox();
  fill(sandbox, wishes, lines);
  const installation = { bundle: 'android' as const, answerDelay: 0 };
  let phone = await Phone.launch(sandbox, installation);
  await signIn(phone);
  const readings: GrowthReadings = [];

  async function count({ press, amount, component }: Counted, act: () => Promise<unknown>) {
    await phone.wait(SETTLED_MS);
    const drawn: string[] = [];
    const stop = watchDrawings(phone, (drawing) => drawn.push(drawing));
    const requests = sandbox.requests.length;
    const { commits } = phone.views;
    await act();
    await phone.wait(SETTLED_MS);
    stop();
    const asked = sandbox.requests.slice(requests).filter(({ url }) => !url.startsWith('/images/'));
    readings.push(
      [press, amount],
      ['  requests', asked.length],
      ['  times drawn', phone.views.commits - commits],
      ['  components drawn', drawn.length],
      [`  of them ${component}`, drawn.filter((name) => name === component).length],
      ['  native views then', countViews(phone.views.roots)],
    );
  }

  const ofWishes = { amount: wishes, component: 'AccountWishlistItem' };
  await phone.press('tab', /^Account/);
  await count({ press: 'The "Wishlist" tab, with wishes', ...ofWishes }, () =>
    phone.press('button', 'Wishlist'),
  );
  await count({ press: 'A product from there, with wishes', ...ofWishes }, () =>
    phone.press('link', new RegExp(firstName)),
  );

  const ofLines = { amount: lines, component: 'CartItem' };
  await phone.openLink(appLink('cart'));
  await phone.see(/Subtotal/);
  await count({ press: '"+" in a bag of lines', ...ofLines }, () => phone.press('button', 'Increase'));
  await phone.press('button', 'Cart product image');
  await count({ press: 'Back to that bag, nothing changed', ...ofLines }, () =>
    phone.press('button', 'Back'),
  );

  await phone.press('tab', 'Shop');
  const open = ({ id }: { id: string }) => phone.openLink(appLink(`shop/product/${id}`));
  const [last, ...others] = archive.slice(0, pages + 1);
  for (const product of others) {
    await open(product);
    await phone.scrollTo(Number.POSITIVE_INFINITY);
  }
  await count(
    { press: 'A product over others, read to the end', amount: pages, component: 'ProductShelf' },
    async () => last && open(last),
  );

  installation.answerDelay = SLOW_ANSWER_MS;
  phone = phone.quit();
  await phone.press('tab', /^Account/);
  await phone.see(new RegExp(firstName));
  readings.push(['Seconds from a slow launch to the first wish', Math.floor(phone.elapsed / 1000)]);
  return readings;
}

async function main() {
  const readings = await measure(Number(process.argv[2]));
  process.stdout.write(JSON.stringify(readings), () => process.exit());
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
