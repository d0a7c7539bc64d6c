/*
 * Maps a piece's division and brand to the title of the section whose stories belong with it. The
 * division picks a table, the brand is looked up in its lists, and a brand that is not listed gets
 * the division's default section. Titles are matched as exact text against the stories' own, so a
 * change in wording here cuts the link to them.
 */
import { ProductTamselDivision } from '@/foundation/constants/product';

const { MEN, WOMEN, CHILDREN } = ProductTamselDivision;

/**
 * Shared with the story selection, which compares against it for the children's division.
 */
export const KIDS_SECTION = 'Kids & Baby';

type Sections = Record<string, string[]>;

/**
 * These two lists are spread or reused in both tables, so an edit changes the men's and the
 * women's sections together.
 */
const HOUSE_LABELS = ['Davrin Olvesk', 'Davrin Olvesk Collection'];
const EVERYDAY_LABELS = [
  'Create Your Own',
  'Personalization',
  'Lumaro',
  'Tamsel Davrin Olvesk',
  'Tamsel Sport',
];

/**
 * Builds full brand names: Regatta becomes "The Regatta Collection".
 */
const collections = (...names: string[]) => names.map((name) => `The ${name} Collection`);

// The brand labels of each section. Editors publish their stories under these very titles.
const MEN_SECTIONS: Sections = {
  "Men's Original Label": ['Original Label'],
  "Men's Golf": ['Tamsel Golf', 'Olvesk Field Golf'],
  "Men's Tamsel Davrin Olvesk": [
    ...EVERYDAY_LABELS,
    'Big & Tall',
    'Tamsel Tennis',
    'Olvesk Field',
    'Olvesk Field Tennis',
  ],
  "Men's Davrin Olvesk": HOUSE_LABELS,
  "Men's Watches & Fine Jewelry": collections(
    'Regatta',
    'Harbor',
    'Meridian',
    'Ferryman',
    'Highland',
    'Signet',
    'Mainsail',
    'Lighthouse',
  ),
};

/**
 * The same brand can belong elsewhere than in the men's table: Olvesk Field is under "Women's
 * Golf" here, but under "Men's Tamsel Davrin Olvesk" there. Within one table a brand should stand
 * once, as the first section that lists it wins.
 */
const WOMEN_SECTIONS: Sections = {
  "Women's Original Label": ['Original Label'],
  "Women's Golf": ['Tamsel Golf', 'Olvesk Field', 'Olvesk Field Golf', 'Olvesk Field Women'],
  "Women's Olvesk": [
    'Olvesk',
    'Olvesk Active',
    'Olvesk Jeans Co.',
    'Olvesk Petite',
    'Olvesk Sleepwear',
    'Olvesk Woman',
  ],
  "Women's Tamsel Davrin Olvesk": [...EVERYDAY_LABELS, 'Davrin Olvesk Tennis'],
  "Women's Davrin Olvesk Collection": [
    ...HOUSE_LABELS,
    'Collection',
    'Collection Accessories',
    'Collection Apparel',
    'Davrin Olvesk Golf',
  ],
  "Women's Watches & Fine Jewelry": collections(
    'Terrace',
    'Laurel',
    'Seaglass',
    'Heather',
    'Lamplight',
    'Orchard',
    'Pavilion',
    'Tideline',
  ),
};

/**
 * Children have no table, so their pieces go straight to the default. The key type admits
 * undefined so that a piece without a division can be looked up as well.
 */
const SECTIONS = new Map<string | undefined, Sections>([
  [MEN, MEN_SECTIONS],
  [WOMEN, WOMEN_SECTIONS],
]);

export function getDefault(division: string | undefined): string {
  if (division === CHILDREN) return KIDS_SECTION;
  // An unknown or missing division gets the women's section.
  return division === MEN ? "Men's New Arrivals" : "Women's New Arrivals";
}

/** The section whose brand stories go with a piece. */
export const section = (division: string | undefined, brand = ''): string =>
  Object.entries(SECTIONS.get(division) ?? {}).find(([, labels]) => labels.includes(brand))?.[0] ??
  getDefault(division);
