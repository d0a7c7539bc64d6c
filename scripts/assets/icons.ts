/*
 * Builds two tables of drawings, keyed by file name, as SVG markup that is not yet turned into
 * pixels. Most entries go through `icon`, which fits a glyph to its canvas and keeps the line
 * width in points; the helpers below serve the shapes that are written by hand or laid over each
 * other. All of it is computed when the module loads, and `fit` measures each glyph then, so a
 * glyph that draws nothing already fails the import.
 */
import { CHARCOAL, GREEN, GREY, LIGHT_GREY, NAVY, RED, WHITE } from './colors';
import { centred, type Drawing } from './drawing';
import { type GlyphName, glyph, icon } from './glyph';

/**
 * The path is not fitted: its coordinates are points on the canvas, and it has to leave room for
 * half the line width itself. The QR code starts at 1, so with a line of 1.15 its ink starts at 1
 * - 0.575 = 0.425 and is not cut off.
 */
const line = (width: number, height: number, path: string, color = NAVY, lineWidth = 1.15): Drawing => ({
  width,
  height,
  body: `<path d="${path}" fill="none" stroke="${color}" stroke-width="${lineWidth}" stroke-linecap="round" stroke-linejoin="round"/>`,
});

/**
 * For bodies put together from several pieces. Nothing is scaled here, so the pieces must already
 * be drawn in coordinates from 0 to `size`.
 */
const square = (size: number, body: string): Drawing => ({ width: size, height: size, body });

/**
 * Touches all four edges: a size of 20 gives a radius of 10 around (10, 10).
 */
const disc = (size: number, color: string) =>
  `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${color}"/>`;

/**
 * Three quarters of a ring around (12, 12), open at the upper right: the arc leaves the top at
 * (12, 2) and runs anticlockwise by the left and the foot to (22, 12). As the ring's centre is
 * also the canvas's, the picture can be turned without wobbling.
 */
const loader = (color: string) => line(24, 24, 'M12 2a10 10 0 1 0 10 10', color, 1.5);

/**
 * The tip is at (13, 31) and the dot sits in the centre of the round head, which has a radius of
 * 12 around (13, 13). The outline stays navy whatever the fill, so that the white pin keeps its
 * edge on a pale ground. With half the line, 0.575, the ink ends at 31.575, just inside the height
 * of 32.
 */
const marker = (fill: string, dot: string): Drawing => ({
  width: 26,
  height: 32,
  body: `<path d="M13 31C7 25 1 19.5 1 13a12 12 0 0 1 24 0c0 6.5-6 12-12 18z" fill="${fill}" stroke="${NAVY}" stroke-width="1.15" stroke-linejoin="round"/><circle cx="13" cy="13" r="4" fill="${dot}"/>`,
});

/**
 * The whole canvas, which is also the box that `icon` gives to `star` and `emptyStar`. The two
 * layers of `halfStar` share it, so that they cover each other exactly and the half star lines up
 * with the whole ones beside it.
 */
const STAR = centred(16, 16, 16, 16);

/**
 * One wedge, the upper right quarter of a disc with a radius of 7, turned about the centre by 90
 * degrees for each colour. The colours therefore run clockwise: upper right, lower right, lower
 * left, upper left.
 */
const QUARTERS = ['#B5483F', '#D9B65D', '#4F7F6B', '#35557F']
  .map(
    (color, index) =>
      `<path d="M7 7V0a7 7 0 0 1 7 7z" fill="${color}" transform="rotate(${index * 90} 7 7)"/>`,
  )
  .join('');

/** By file name, each at the size in points that the screens draw it. */
export const ICONS: Record<string, Drawing> = {
  arrowLongRight: icon('move-right', 28, 10),
  arrowRight: icon('chevron-right', 16, 16, { ink: 12 }),
  arrowRightIcon: icon('chevron-right', 7, 11),
  arrowBackIcon: icon('chevron-left', 22, 22, { ink: 16 }),
  arrowLight: icon('chevron-left', 22, 22, { ink: 16, color: WHITE }),
  arrowLeftDark: icon('chevron-left', 24, 24, { ink: 18 }),
  arrowRightDark: icon('chevron-right', 24, 24, { ink: 18 }),
  arrowLeftLight: icon('chevron-left', 24, 24, { ink: 18, color: WHITE }),
  arrowRightLight: icon('chevron-right', 24, 24, { ink: 18, color: WHITE }),
  arrowDown: icon('chevron-down', 15, 15, { ink: 13 }),
  accordionArrowUp: icon('chevron-up', 15, 15, { ink: 13 }),
  arrowDropdown: icon('chevron-down', 12, 10),
  close: icon('x', 13, 13),
  plus: icon('plus', 14, 14),
  stepperMinus: icon('minus', 14, 14),
  check: icon('check', 16, 16),
  checkboxCheckmark: icon('check', 20, 20, { ink: 12, lineWidth: 1.5 }),
  passwordCheckmark: icon('check', 12, 12, { color: GREEN, lineWidth: 1.5 }),
  whiteCheck: icon('check', 22, 19, { ink: 17, color: WHITE, lineWidth: 1.8 }),
  checkRound: icon('circle-check', 18, 18),
  warning: icon('circle-exclamation-point', 14, 14, { color: RED }),
  whiteError: icon('circle-exclamation-point', 22, 19, { color: WHITE }),
  // Light in weight: it stands on white.
  exclamationMarkLight: icon('info', 16, 16, { lineWidth: 0.9 }),
  exclamationMarkRound: icon('info', 16, 16),
  exclamationMarkGrey: icon('info', 16, 16, { color: GREY }),
  help: icon('circle-question-mark', 20, 20),
  helpGray: icon('circle-question-mark', 20, 20, { color: GREY }),
  heart: icon('heart', 18, 18),
  heartBlack: icon('heart', 18, 18, { filled: true }),
  star: icon('star', 16, 16, { filled: true }),
  emptyStar: icon('star', 16, 16),
  ghostStar: icon('star', 16, 16, { filled: true, color: LIGHT_GREY }),
  bagHeaderIcon: icon('handbag', 18, 17),
  bagLight: icon('handbag', 21, 20, { color: WHITE }),
  bagIcon: icon('handbag', 26, 26),
  searchHeaderIcon: icon('search', 16, 16),
  searchLight: icon('search', 16, 16, { color: WHITE }),
  lock: icon('lock-keyhole', 20, 20),
  orders: icon('package', 22, 22),
  nounProfile: icon('user-round', 20, 20),
  cardHolder: icon('credit-card', 22, 22),
  notebook: icon('notebook', 20, 20),
  edit: icon('pencil', 16, 16),
  editProduct: icon('ellipsis', 18, 18, { filled: true, ink: 15 }),
  inboxIcon: icon('mail', 20, 15),
  qrCode: line(
    18,
    18,
    'M1 1h6.5v6.5H1zM10.5 1H17v6.5h-6.5zM1 10.5h6.5V17H1zM10.5 14v-3.5H14V14h3v3M10.5 17H14M17 10.5v.5',
  ),
  shareIcon: icon('share', 18, 18),
  sizeChartIcon: icon('ruler', 16, 16),
  chat: icon('message-circle', 18, 18),
  chat2: icon('message-square-text', 18, 18),
  phone: icon('phone', 18, 18),
  pointerIcon: icon('navigation', 16, 16),
  locationIcon: icon('map-pin', 16, 16),
  arIcon: icon('rotate-3d', 24, 24),
  scanner: icon('scan-barcode', 22, 22),
  listView: icon('list', 18, 18),
  gridView: icon('layout-grid', 18, 18),
  time: icon('clock', 16, 16),
  giftBox: icon('gift', 18, 18),
  helpful: icon('thumbs-up', 16, 16),
  filterButton: icon('sliders-horizontal', 20, 20, { ink: 18 }),
  bookAppointmentIcon: icon('calendar', 18, 18),
  monogrammingIcon: icon('signature', 20, 20),
  reviewsIcon: icon('star', 20, 20, { ink: 18 }),
  shippingIcon: icon('truck', 20, 20),
  productDetailsIcon: icon('tag', 18, 18),
  shirtIcon: icon('shirt', 21, 18),
  apple: icon('apple', 20, 20, { filled: true, color: CHARCOAL }),
  hanger: line(
    25,
    18,
    'M10 3.5a2.5 2.5 0 1 1 3.8 2.1c-.8.5-1.3.9-1.3 1.9l11 7.2c1 .7.6 2.3-.7 2.3H2.2c-1.3 0-1.7-1.6-.7-2.3l11-7.2',
  ),
  halfStar: square(
    16,
    `<clipPath id="half"><rect width="8" height="16"/></clipPath>${glyph('star', STAR)}<g clip-path="url(#half)">${glyph('star', STAR, { filled: true })}</g>`,
  ),
  selected: square(
    20,
    disc(20, NAVY) + glyph('check', centred(20, 20, 10, 10), { color: WHITE, lineWidth: 1.4 }),
  ),
  playIcon: icon('play', 11, 13, { filled: true }),
  multiColors: square(14, QUARTERS),
  // With their scale for Android's map, which draws a pin in the size that its file says. A browser asks for none.
  mapMarker: marker(WHITE, NAVY),
  activeMarker: marker(NAVY, WHITE),
  'mapMarker@3x': marker(WHITE, NAVY),
  'activeMarker@3x': marker(NAVY, WHITE),
  loaderWhite: loader(WHITE),
  loaderBlack: loader(NAVY),
};

/**
 * Gives two entries: `qm/shop` brings `qm/shopActive` with it. The active one differs by its
 * default navy and its heavier line, 1.6 instead of 1.15. Both keep the same `ink`, so the glyph
 * does not jump when a tab is chosen: 21 points on a canvas of 32 leave 5.5 on each side.
 */
const tabPair = (file: string, name: GlyphName, canvas: number): Record<string, Drawing> => ({
  [file]: icon(name, canvas, canvas, { ink: 21, color: GREY }),
  [`${file}Active`]: icon(name, canvas, canvas, { ink: 21, lineWidth: 1.6 }),
});

// The canvases are the squares that the two tab bars leave for an icon.
export const TAB_ICONS: Record<string, Drawing> = {
  ...tabPair('qm/forYou', 'house', 32),
  ...tabPair('qm/shop', 'shirt', 32),
  ...tabPair('qm/discover', 'book-open', 32),
  ...tabPair('qm/stores', 'map-pin', 32),
  ...tabPair('qm/account', 'user-round', 32),
  ...tabPair('tamsel/tab1', 'gallery-vertical', 42),
  ...tabPair('tamsel/tab2', 'shirt', 42),
  ...tabPair('tamsel/tab3', 'calendar', 42),
  'tamsel/tab4': icon('user-round', 46, 46, { ink: 21, color: GREY }),
  'tamsel/tab5': icon('handbag', 46, 46, { ink: 21, color: GREY }),
};
