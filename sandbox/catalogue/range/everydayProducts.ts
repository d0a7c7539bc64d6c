/*
 * Turns every mix of a line's fabrics and cuts into a product, once for the current range and
 * again, by year, for the archive. Both go through planOf, which settles name, brand, colours,
 * sizes and price. Choices are seeded by id, and ids come from a design's position, so adding a
 * line or cut in the middle shifts the later ids and whatever hangs on them.
 */
import { PALETTES } from '@/sandbox/catalogue/colours';
import { KNITWEAR_EVENT } from '@/sandbox/catalogue/promotions';
import { seeded, shuffled } from '@/sandbox/catalogue/seeded';
import type { Product } from '@/sandbox/catalogue/types';
import { FABRICS, type FabricName } from './fabrics';
import { BRANDS, type Choice, makeProduct, type ProductPlan } from './makeProduct';
import { type PlacedLine, placedLines } from './shelves';
import { sizesOf } from './sizes';

const FIRST_ID = 200001;
const FIRST_ARCHIVE_ID = 900001;
const ARCHIVE_SIZE = 2000;
const BADGES = ['New Arrival', 'Best Seller', 'Online Exclusive'];

/**
 * A list price of 98 gives 68.6, rounded to 69, and so 68.99.
 */
const markedDown = (listPrice: number) => Math.round(listPrice * 0.7) - 0.01;

/**
 * The order decides: Selvedge has a premium of 1.5 and would fall to the main brand if it were not
 * caught earlier.
 */
function brandOf(line: PlacedLine, fabric: FabricName, cut: string): string {
  if (line.division === 'Home') return BRANDS.home;
  if (cut.includes('Golf')) return BRANDS.golf;
  if (fabric === 'Selvedge' || fabric === 'Suede') return BRANDS.original;
  return FABRICS[fabric].premium >= 1.4 && line.division !== 'Children' ? BRANDS.main : BRANDS.tamsel;
}

function planOf(id: string, line: PlacedLine, fabric: FabricName, cut: string): ProductPlan {
  const { palette, premium } = FABRICS[fabric];
  const [sizes, secondSizes] = sizesOf(line.garment, line.division, line.categoryId);
  // Below 100 the price goes to the nearest 5 less 0.50, above that to the nearest 10 less 2: 55
  // becomes 54.50 and 144 becomes 138.
  const price = line.price * premium;
  return {
    id,
    name: `${fabric} ${cut}`,
    brand: brandOf(line, fabric, cut),
    garment: line.garment,
    division: line.division,
    productClass: line.productClass,
    categoryIds: [line.categoryId],
    fabric,
    colours: shuffled(PALETTES[palette], (name) => id + name).slice(0, 2 + seeded(`colours ${id}`, 5)),
    sizes,
    secondSizes,
    listPrice: price < 100 ? Math.round(price / 5) * 5 - 0.5 : Math.round(price / 10) * 10 - 2,
  };
}

function everydayProduct(plan: ProductPlan): Product {
  const { id, colours } = plan;
  // One draw settles both offers, so they never meet: below 12 the whole product is reduced, from
  // 12 to 18 its last colour alone, and from 19 up a Merino product joins the knitwear event.
  const luck = seeded(`sale ${id}`, 100);
  const onSale = ({ colour }: Choice) => luck < 12 || (luck < 19 && colour === colours.at(-1));
  // An index past the three badges gives undefined, which leaves the product without one.
  const badge = BADGES[seeded(`badge ${id}`, 18)];
  return makeProduct({
    ...plan,
    salePrice: (choice, listPrice) => (onSale(choice) ? markedDown(listPrice) : undefined),
    // The colour that a tile shows first can always be bought; the others have their gaps.
    stock: ({ colour, size }) => (colour === colours[0] ? undefined : [0, 4][seeded(id + colour + size, 14)]),
    promotionIds: plan.fabric === 'Merino' && luck >= 19 ? [KNITWEAR_EVENT.id] : [],
    custom: badge ? { c_plpBadgeText: badge, c_pdpBadgeText: badge } : {},
  });
}

const designs = () =>
  placedLines().flatMap((line) =>
    line.fabrics.flatMap((fabric) => line.cuts.map((cut) => ({ line, fabric, cut }))),
  );

export function everydayProducts(): Product[] {
  const products = designs().map(({ line, fabric, cut }, index) =>
    everydayProduct(planOf(String(FIRST_ID + index), line, fabric, cut)),
  );
  return shuffled(products, ({ id }) => id);
}

/**
 * Matches an archive product's six digits, with or without three more. The archive's ids run from
 * 900001 to 902000, and findProduct picks the range by this test alone.
 */
export const isArchiveId = (id: string) => /^90\d{4}(\d{3})?$/.test(id);

/** Past seasons' editions of the adult range: a category long enough to strain any list. */
export function archiveProducts(): Product[] {
  const adult = shuffled(
    designs().filter(({ line }) => line.division === 'Men' || line.division === 'Women'),
    ({ fabric, cut }) => fabric + cut,
  );
  // Enough editions to reach the archive's size, three years apart: 1998, 1995, 1992 and so on.
  // The last may be cut short.
  const years = Array.from(
    { length: Math.ceil(ARCHIVE_SIZE / adult.length) },
    (_, index) => 1998 - index * 3,
  );
  return years
    .flatMap((year) => adult.map((design) => ({ ...design, year })))
    .slice(0, ARCHIVE_SIZE)
    .map(({ line, fabric, cut, year }, index) => {
      const plan = planOf(String(FIRST_ARCHIVE_ID + index), line, fabric, cut);
      // The year keeps names distinct between editions. Replacing the categories keeps these
      // products off the current shelves.
      return makeProduct({
        ...plan,
        name: `${year} ${plan.name}`,
        colours: plan.colours.slice(0, 2),
        secondSizes: undefined,
        categoryIds: ['archive'],
      });
    });
}
