/*
 * Builds a table of drawings by file name, mostly glyphs in one neutral colour, with the two
 * PayPal pictures lettered instead.
 */
import { CHARCOAL, GREY, WHITE } from './colors';
import { centred, type Drawing, lettering } from './drawing';
import { icon } from './glyph';

/**
 * A style to spread into others. It sets only the colour, while the `ink` key beside it in the
 * table is a size in points.
 */
const ink = { color: CHARCOAL };

/**
 * The lettering's box leaves 12.5 points at the sides and 2.5 above and below.
 */
const payPal = (color: string): Drawing => ({
  width: 99,
  height: 24,
  body: lettering('PayPal', 'bold', color, centred(99, 24, 74, 19)),
});

/** The component kit's default pictures, in no brand's colours. */
export const KIT_ICONS: Record<string, Drawing> = {
  arrow: icon('chevron-right', 12, 20, { ...ink, ink: 12 }),
  cart: icon('shopping-bag', 25, 25, ink),
  check: icon('check', 16, 16, { ...ink, ink: 12, lineWidth: 1.5 }),
  clear: icon('circle-x', 25, 25, { color: GREY, ink: 16 }),
  decreaseImage: icon('minus', 25, 25, { ...ink, ink: 12 }),
  error: icon('circle-x', 16, 16, { color: '#D0021B' }),
  heartIcon: icon('heart', 30, 30, { ...ink, ink: 20 }),
  iconClose: icon('x', 12, 12, ink),
  increaseImage: icon('plus', 25, 25, { ...ink, ink: 12 }),
  'paypal-logo-blue': payPal('#14387F'),
  'paypal-logo-white': payPal(WHITE),
  search: icon('search', 30, 25, { ...ink, ink: 16 }),
  share: icon('share', 19, 23, ink),
};
