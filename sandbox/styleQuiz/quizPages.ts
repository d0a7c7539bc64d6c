/*
 * Builds the quiz as an ordered list of pages that grows with the answers. Small builders make the
 * options and the recurring pages, a table ties an answer's slug to the pages it adds, and the
 * planner puts those between the fixed opening pages and the closing one. Slugs link it all: the
 * choice a page offers must equal the table's key letter for letter, or its branch is never asked.
 * An answer adds pages only behind the page that offers it, so the positions of pages already
 * answered stay the same when the plan is made again.
 */
import { upperFirst } from 'es-toolkit/string/upperFirst';

type ShowAs = 'Buttons' | 'Dropdown' | 'MultiSelect' | 'Slider';

interface Option {
  slug: string;
  description: string;
  picture?: string;
}

/** A page of the quiz, which asks one question. */
export interface PagePlan {
  slug: string;
  questionSlug: string;
  description: string;
  showAs: ShowAs;
  /** The group whose background picture it has. */
  background?: string;
  /** May be completed without a choice. */
  isOptional?: boolean;
  options: Option[];
}

/**
 * These words serve three ends in the options built from them: slug, capitalised label and picture
 * name. Changing a word changes all three.
 */
const ADULT_STYLES = 'classic preppy refined casual nautical sporty vintage dressy american bold'.split(' ');
const HOME_STYLES = 'classic preppy refined nautical american dressy bold'.split(' ');
/**
 * These become slugs without a prefix, so none may equal an answer that opens a branch, such as
 * "home".
 */
const INTERESTS = 'fashion travel sports interiors arts heritage philanthropy'.split(' ');

/** By picture. An answer's slug ends in the word by which the shop's brand values are found. */
export const QUIZ_BRANDS = {
  tamsel: { word: 'tamsel', name: 'Tamsel' },
  atelier: { word: 'vevozadurodu', name: 'Davrin Olvesk' },
  heritage: { word: 'heritage', name: 'Original Label' },
  sport: { word: 'sport', name: 'Tamsel Golf' },
  studio: { word: 'studio', name: 'Olvesk Studio' },
};

/**
 * Each entry yields an option on the sizes page, a branch and a page of its own. The look only
 * picks the picture of the option and plays no part in the slugs.
 */
const KIDS_SIZES = [
  { child: 'girls', range: '2T-6', look: 'casual' },
  { child: 'girls', range: '7-16', look: 'classic' },
  { child: 'boys', range: '2T-7', look: 'casual' },
  { child: 'boys', range: '8-20', look: 'classic' },
];

/**
 * The prefix goes into the slug but not into the picture's name. The group "women_style" with the
 * word "classic" and the prefix "women_" gives the slug "women_classic" and the picture
 * "women_style_classic".
 */
const pictured = (group: string, words: string[], prefix = ''): Option[] =>
  words.map((word) => ({ slug: prefix + word, description: upperFirst(word), picture: `${group}_${word}` }));

/**
 * Slugs are only lowercased, so spaces stay: "Living Room" becomes "living room".
 */
const plain = (...words: string[]): Option[] =>
  words.map((word) => ({ slug: word.toLowerCase(), description: word }));

const intro: PagePlan = {
  slug: 'intro-page',
  questionSlug: 'intro',
  description: 'Welcome',
  showAs: 'Buttons',
  options: plain('Start Now'),
};

/**
 * The four slugs are keys of the branch table. Several may be ticked, and their branches then
 * follow in the table's order, not in the order of ticking.
 */
const divisions: PagePlan = {
  slug: 'shopping-for-page',
  questionSlug: 'division-selection',
  description: 'Who are you shopping for?',
  showAs: 'MultiSelect',
  background: 'division',
  options: pictured('division', ['women', 'men', 'kids', 'home']),
};

/**
 * The division in front of each slug keeps "women_classic" apart from "men_classic", which matters
 * because the answers of all pages are pooled into one list.
 */
const styles = (division: string, description: string, words: string[]): PagePlan => ({
  slug: `${division}-styles-page`,
  questionSlug: `style_pref-${division}-selection`,
  description,
  showAs: 'Slider',
  background: `${division}_style`,
  options: pictured(`${division}_style`, words, `${division}_`),
});

/**
 * The studio brand is offered to women only, so the other divisions get four options. The slug is
 * made from the brand's word and the picture from its key, which differ for the atelier:
 * "men_vevozadurodu" goes with "men_brands_atelier".
 */
const brands = (division: string): PagePlan => ({
  slug: `${division}-brands-page`,
  questionSlug: `brand_pref-${division}-selection`,
  description: `Which ${division}’s brands do you love?`,
  showAs: 'Slider',
  background: `${division}_brands`,
  isOptional: true,
  options: Object.entries(QUIZ_BRANDS)
    .filter(([key]) => key !== 'studio' || division === 'women')
    .map(([key, { word, name }]) => ({
      slug: `${division}_${word}`,
      description: name,
      picture: `${division}_brands_${key}`,
    })),
});

/**
 * Has no pictures of its own for the options and shares its background group with the men's styles
 * page.
 */
const menFit: PagePlan = {
  slug: 'men-fit-page',
  questionSlug: 'fit-selection',
  description: 'How do you like a shirt to fit?',
  showAs: 'Buttons',
  background: 'men_style',
  options: plain('Slim', 'Classic', 'Relaxed'),
};

const homeRoom: PagePlan = {
  slug: 'home-room-page',
  questionSlug: 'room-selection',
  description: 'Which room is next on your list?',
  showAs: 'Dropdown',
  background: 'home_style',
  options: plain('Living Room', 'Bedroom', 'Dining Room', 'Bath'),
};

/**
 * An option's slug, such as "girls_2T-6", must be built just as the branch table builds its key,
 * since that match brings up the page for the size.
 */
const kidsSizes: PagePlan = {
  slug: 'kids-styles-page',
  questionSlug: 'kids-size-selection',
  description: 'Which sizes do they wear?',
  showAs: 'MultiSelect',
  background: 'kids_style',
  options: KIDS_SIZES.map(({ child, range, look }) => ({
    slug: `${child}_${range}`,
    description: `${upperFirst(child)} ${range}`,
    picture: `kids_style_${child}_${look}`,
  })),
};

/**
 * Both ranges of a child share pictures, while the range in the slug keeps their answers apart:
 * "girls_2T-6_classic" and "girls_7-16_classic" both show "kids_style_girls_classic".
 */
const kidsStyles = ({ child, range }: (typeof KIDS_SIZES)[number]): PagePlan => ({
  slug: `kids_${child}_${range}_style_page`,
  questionSlug: `style_pref-${child}_${range}-selection`,
  description: `Which looks for ${child} ${range}?`,
  showAs: 'MultiSelect',
  background: 'kids_style',
  options: pictured(`kids_style_${child}`, ['classic', 'casual'], `${child}_${range}_`),
});

const interests: PagePlan = {
  slug: 'interests-page',
  questionSlug: 'interests-selection',
  description: 'What inspires you?',
  showAs: 'Slider',
  background: 'interests',
  options: pictured('interests', INTERESTS),
};

/** The pages that each answer adds, in the order in which they are asked. */
const BRANCHES: [answer: string, pages: PagePlan[]][] = [
  ['women', [styles('women', 'Which women’s styles speak to you?', ADULT_STYLES), brands('women')]],
  ['men', [menFit, styles('men', 'Which men’s styles speak to you?', ADULT_STYLES), brands('men')]],
  ['kids', [kidsSizes]],
  ...KIDS_SIZES.map((size): [string, PagePlan[]] => [`${size.child}_${size.range}`, [kidsStyles(size)]]),
  ['home', [homeRoom, styles('home', 'What feels like home?', HOME_STYLES)]],
];

/** The whole quiz, as far as the slugs chosen so far decide it. */
export const planQuiz = (chosen: string[]): PagePlan[] => [
  intro,
  divisions,
  ...BRANCHES.flatMap(([answer, pages]) => (chosen.includes(answer) ? pages : [])),
  interests,
];
