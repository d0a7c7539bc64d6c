/**
 * Holds the slugs by which the quiz code recognises pages and choices. They are compared with what
 * the service sends, so the spelling must match it exactly. A page that fails the intro test is
 * not an error: unless it is finished, it is shown as a question page.
 */
export const INTRO_PAGE_SLUG = 'intro-page';
export const INTERESTS_SLUG = 'interests-page';
export const KIDS_STYLES_PAGE_SLUG = 'kids-styles-page';
export const SHOPPING_FOR_PAGE_SLUG = 'shopping-for-page';

export const DIVISION_QUESTION_CHOICE_SLUG_MEN = 'men';
export const DIVISION_QUESTION_CHOICE_SLUG_WOMEN = 'women';
export const DIVISION_QUESTION_CHOICE_SLUG_KIDS = 'kids';
export const DIVISION_QUESTION_CHOICE_SLUG_HOME = 'home';

export const STYLE_QUESTION_CHOICE_STYLE_MEN = ['men_classic', 'men_preppy', 'men_refined'];
export const STYLE_QUESTION_CHOICE_STYLE_WOMEN = ['women_classic', 'women_preppy', 'women_refined'];
/**
 * The 'boys_' and 'girls_' beginnings are also what `reportChoicePress` looks for.
 */
export const STYLE_QUESTION_CHOICE_STYLE_KIDS_BOY = ['boys_2T-7_classic', 'boys_8-20_classic'];
export const STYLE_QUESTION_CHOICE_STYLE_KIDS_GIRL = ['girls_2T-6_classic', 'girls_7-16_classic'];
export const STYLE_QUESTION_CHOICE_STYLE_HOME = ['home_classic', 'home_preppy', 'home_refined'];
