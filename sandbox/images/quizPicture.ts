/*
 * Turns the name of a style quiz picture into an SVG, or into undefined when the name is unknown.
 * Page backgrounds and some interests borrow editorial scenes; the other tiles are drawn here,
 * either as two pieces in a coloured room or as a brand label. The look tables are flattened into
 * one map when the module loads, so a request needs only a few lookups and one drawing. The keys
 * are part of the addresses, so a renamed key stops answering its old address.
 */
import { QUIZ_BRANDS } from '@/sandbox/styleQuiz/quizPages';
import { lettering } from './drawing/lettering';
import { box } from './drawing/paths';
import { floor, sunlight, wall } from './drawing/studio';
import { fill, group, shade, stroke, svgDocument } from './drawing/svg';
import { hangs, PEG } from './drawSubject';
import { editorialPicture, plinth, veil } from './editorialPicture';
import { arch } from './scenes/places';
import { hanging, item, standing } from './scenes/props';
import type { Size, Subject } from './types';

const TILE: Size = { width: 480, height: 600 };
const SCREEN: Size = { width: 960, height: 1512 };
const CREAM = '#f7f2e8';

/** A wall's colour, the piece shown against it, and a smaller one beside it. */
type Look = [wall: string, piece: Subject, companion: Subject];

/**
 * Checking with "satisfies" holds each entry to the shape of a Look but keeps the exact keys, so
 * that MEN.classic and others can be reused further down with no undefined case.
 */
const MEN = {
  classic: ['#b7a488', item('blazer', 'Navy'), item('loafer', 'Espresso')],
  preppy: ['#4f6f58', item('sweater', 'Cream', 'cable'), item('cap', 'Navy')],
  refined: ['#59606b', item('coat', 'Camel'), item('loafer', 'Black')],
  casual: ['#c2a384', item('shirt', 'Sky Blue', 'pinstripe'), item('sneaker', 'White')],
  nautical: ['#4a6b94', item('tee', 'Navy', 'stripe'), item('tote', 'Cream')],
  sporty: ['#9fae9b', item('polo', 'Hunter Green'), item('sneaker', 'White')],
  vintage: ['#a8794f', item('jacket', 'Faded Indigo'), item('tote', 'Saddle')],
  dressy: ['#7a4a52', item('blazer', 'Black'), item('loafer', 'Black')],
  american: ['#8fa3b8', item('shirt', 'Red', 'plaid'), item('cap', 'Navy')],
  bold: ['#d2a94f', item('hoodie', 'Red'), item('sneaker', 'Navy')],
} satisfies Record<string, Look>;

const WOMEN = {
  classic: ['#8c9a8a', item('coat', 'Camel'), item('satchel', 'Saddle')],
  preppy: ['#3f5577', item('cardigan', 'Rose', 'cable'), item('loafer', 'Saddle')],
  refined: ['#b09a86', item('blazer', 'Cream', 'herringbone'), item('satchel', 'Black')],
  casual: ['#c99a7c', item('shirt', 'White'), item('sneaker', 'White')],
  nautical: ['#7f9fbb', item('dress', 'Navy', 'stripe'), item('tote', 'Cream')],
  sporty: ['#5d7f55', item('polo', 'White'), item('cap', 'Butter')],
  vintage: ['#c3ab7f', item('dress', 'Navy', 'dots'), item('satchel', 'Burgundy')],
  dressy: ['#c9b2a4', item('gown', 'Burgundy'), item('satchel', 'Black')],
  american: ['#a8553c', item('jacket', 'Indigo'), item('tote', 'Saddle')],
  bold: ['#35605c', item('dress', 'Red'), item('satchel', 'Butter')],
} satisfies Record<string, Look>;

/**
 * These keys carry the division as well, so a full name reads kids_style_girls_casual.
 */
const KIDS = {
  girls_casual: ['#d3a79c', item('tee', 'Red', 'stripe'), item('sneaker', 'White')],
  girls_classic: ['#d6bd7d', item('dress', 'Harbor Blue', 'check'), item('satchel', 'Rose')],
  boys_casual: ['#8fb0cc', item('hoodie', 'Navy'), item('cap', 'Red')],
  boys_classic: ['#9fae9b', item('polo', 'Red'), item('loafer', 'Saddle')],
} satisfies Record<string, Look>;

const HOME = {
  classic: ['#7d8a76', item('armchair', 'Saddle'), item('vase', 'Cream')],
  preppy: ['#c9b48a', item('armchair', 'Hunter Green', 'plaid'), item('lamp', 'Natural Brass')],
  refined: ['#59606b', item('armchair', 'Cream'), item('lamp', 'Polished Nickel')],
  nautical: ['#7f9fbb', item('armchair', 'Navy', 'stripe'), item('vase', 'White')],
  american: ['#b58d68', item('armchair', 'Red', 'check'), item('lamp', 'Bronze')],
  dressy: ['#3b4257', item('armchair', 'Burgundy'), item('lamp', 'Natural Brass')],
  bold: ['#35605c', item('armchair', 'Butter'), item('vase', 'Terracotta')],
} satisfies Record<string, Look>;

/**
 * Prefix and key are joined by an underscore: "men_style" and "classic" give "men_style_classic".
 * The const assertion keeps each result a pair, which the Map constructor needs.
 */
const named = (prefix: string, looks: Record<string, Look>) =>
  Object.entries(looks).map(([name, look]) => [`${prefix}_${name}`, look] as const);

/**
 * The last three groups reuse looks from the tables: division_men shows the same room as
 * men_style_classic, so a change to that look alters both tiles.
 */
const LOOKS = new Map<string, Look>([
  ...named('men_style', MEN),
  ...named('women_style', WOMEN),
  ...named('kids_style', KIDS),
  ...named('home_style', HOME),
  ...named('division', {
    men: MEN.classic,
    women: WOMEN.dressy,
    kids: KIDS.girls_classic,
    home: HOME.classic,
  }),
  ...named('interests', { interiors: HOME.refined, fashion: WOMEN.bold }),
  ...named('EE', { '01': WOMEN.classic, '02': MEN.preppy, '03': WOMEN.dressy, '04': MEN.vintage }),
]);

/** The editorial scenes that serve as they are. */
const SCENES = new Map([
  ['interests_travel', 'coast-voyage'],
  ['interests_sports', 'court-match'],
  ['interests_arts', 'dining-salon'],
  ['interests_heritage', 'townhouse-flagship'],
  ['interests_philanthropy', 'highlands-trust'],
]);

/**
 * The keys leave out the "_img" ending: quizBackgroundUrl with "division" asks for
 * m_division_bg_img, which is found here as m_division_bg.
 */
const BACKGROUNDS = new Map([
  ['EE_bg', 'highlands-dusk'],
  ['m_division_bg', 'townhouse-evening'],
  ['m_men_style_bg', 'men-tailoring'],
  ['m_men_brands_bg', 'closeup-sweater-knit'],
  ['m_women_style_bg', 'women-dressing-room'],
  ['m_women_brands_bg', 'flatlay-women-dress'],
  ['m_kids_style_bg', 'court-summer'],
  ['m_home_style_bg', 'dining-home'],
  ['m_interests_bg', 'coast-evening'],
]);

/**
 * The keys have to match those of QUIZ_BRANDS, since a label is drawn only when both the brand and
 * its colour are found.
 */
const LABEL_COLOURS = new Map([
  ['tamsel', '#1f2d4d'],
  ['atelier', '#4b2f4f'],
  ['heritage', '#7b4a2b'],
  ['sport', '#27483a'],
  ['studio', '#8a5a56'],
]);

/**
 * A hanging piece takes the peg in the middle, with its companion on the floor at x 158. Any other
 * piece stands on the floor itself, and the companion goes on a plinth, at the plinth's own x and
 * top, 176 and 360. The floor is joined in before the pieces because SVG paints later markup over
 * earlier.
 */
function lookDrawing([hex, piece, companion]: Look): string {
  const room = wall(hex) + fill(arch(0, 36, 196, 570), shade(hex, 0.16)) + group('scale(1.5)', sunlight(0.1));
  const pieces = hangs(piece.garment)
    ? group('translate(0 54)', PEG) +
      hanging(piece, 'a', 0, 100, 1.08) +
      standing(companion, 'b', 158, 606, 0.46)
    : plinth(176, 360, 46, 572) +
      standing(companion, 'b', 176, 360, 0.6) +
      standing(piece, 'a', -40, 590, 1.2);
  return room + floor(560, shade(hex, -0.3)) + pieces;
}

/** A brand's woven label. Its tile has no title, so the name is part of the picture. */
function labelDrawing(name: string, hex: string): string {
  const words = name.toUpperCase().split(' ');
  // One word goes on its own line, and the lines spread evenly around y 332 in steps of 62: a
  // single word sits at 332, two at 301 and 363, three at 270, 332 and 394.
  const lines = words.map((word, index) =>
    lettering(word, {
      y: 332 + (index - (words.length - 1) / 2) * 62,
      size: 46,
      paint: hex,
      spacing: 5,
      isCentred: true,
    }),
  );
  return (
    wall(hex) +
    fill(box(-198, 203, 210, 443, 4), '#000000', 0.25) +
    fill(box(-204, 195, 204, 435, 4), CREAM) +
    stroke(box(-188, 211, 188, 419), hex, 2.5, 0.7, '9 7') +
    lines.join('')
  );
}

function tileDrawing(name: string): string | undefined {
  const look = LOOKS.get(name);
  // The choices' titles are written in white across the foot.
  if (look) return lookDrawing(look) + veil(name.startsWith('EE') ? undefined : 'foot');
  // Men's and women's tiles for a brand share one label: men_brands_sport and women_brands_sport
  // both give the key "sport".
  const key = /^(?:men|women)_brands_(\w+)$/.exec(name)?.[1] ?? '';
  const brand = Object.entries(QUIZ_BRANDS).find(([each]) => each === key)?.[1];
  const hex = LABEL_COLOURS.get(key);
  return brand && hex && labelDrawing(brand.name, hex);
}

/** A picture of the style quiz, by its name between "style_quiz_" and "_img". */
export function quizPicture(name: string): string | undefined {
  // Backgrounds are tried first and use the tall screen size with the night veil; borrowed scenes
  // use the tile size and darken only the foot, like the drawn looks.
  const background = BACKGROUNDS.get(name);
  if (background) return editorialPicture(background, SCREEN, 'night');
  const scene = SCENES.get(name);
  if (scene) return editorialPicture(scene, TILE, 'foot');
  const drawing = tileDrawing(name);
  return drawing && svgDocument(TILE, { width: 400, height: 630 }, drawing);
}
