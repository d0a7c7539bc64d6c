/*
 * Builds the addresses of the style quiz's pictures from the image service's base address, the
 * quiz's groups and their choices. The names become part of the addresses, so renaming a group or
 * choice asks for a different picture. The lists are computed once, as the module loads.
 */
import { QM_MEDIA_IMAGE_SERVICE_URL } from './images';

export const styleQuizDivisionKeys = ['men', 'women', 'kids', 'home'] as const;

/** The quiz's background, then its four intro pictures. */
export const STYLE_QUIZ_IMAGE_URLS = ['bg', '01', '02', '03', '04'].map(
  (name) => `${QM_MEDIA_IMAGE_SERVICE_URL}style_quiz_EE_${name}?`,
);

const ADULT_STYLES = [
  'classic',
  'bold',
  'casual',
  'refined',
  'preppy',
  'vintage',
  'dressy',
  'nautical',
  'sporty',
  'american',
];

/**
 * Each key yields one background and one picture per choice. `men_style` with `bold` ends in
 * `style_quiz_men_style_bold_img?$style_quiz$`, so the group keeps it apart from the women's
 * `bold`.
 */
const CHOICES_BY_GROUP = {
  division: styleQuizDivisionKeys,
  men_style: ADULT_STYLES,
  men_brands: ['tamsel', 'atelier', 'heritage', 'sport'],
  women_style: ADULT_STYLES,
  women_brands: ['tamsel', 'atelier', 'heritage', 'sport', 'studio'],
  kids_style: ['girls_casual', 'girls_classic', 'boys_casual', 'boys_classic'],
  home_style: ['american', 'nautical', 'dressy', 'preppy', 'refined', 'bold', 'classic'],
  interests: ['philanthropy', 'interiors', 'heritage', 'sports', 'travel', 'arts', 'fashion'],
};

/** Every background and choice picture, fetched into the image cache when the quiz starts. */
export const STYLE_CHOICES_PRELOAD = Object.entries(CHOICES_BY_GROUP).flatMap(([group, choices]) => [
  `${QM_MEDIA_IMAGE_SERVICE_URL}style_quiz_m_${group}_bg_img`,
  ...choices.map((choice) => `${QM_MEDIA_IMAGE_SERVICE_URL}style_quiz_${group}_${choice}_img?$style_quiz$`),
]);
