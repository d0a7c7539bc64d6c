/*
 * Draws the brands' marks, the ways to pay, the app icons and the splash pictures as SVG markup.
 * Small functions draw one mark into a box, and `filled` or `card` gives it a canvas. An app icon
 * is kept as a ground and a function for its sign, so that one pair yields both the flat icon and
 * Android's two layers. The tables call these functions while the module loads, so helpers and the
 * tables that others read, such as `APP_ICONS`, must stay above their first use.
 */
import { CHARCOAL, GOLD, GREY, IVORY, LIGHT_GREY, NAVY, STONE, WHITE } from './colors';
import { type Box, centred, type Drawing, FACES, fit, lettering, rectangle } from './drawing';
import { glyph } from './glyph';

/**
 * The tracking of 16 is set at a type size of 100 and scaled with the letters, so the word mark
 * keeps its proportions in any box. The box limits it by width or height, whichever is reached
 * first.
 */
const qmWordMark = (color: string, box: Box) => lettering('DAVRIN OLVESK', 'serif', color, box, 16);
/**
 * Tracked twice as wide as the other word mark, so in a box of the same width a word as long would
 * come out lower.
 */
const tamselWordMark = (color: string, box: Box) => lettering('TAMSEL', 'geometric', color, box, 32);

/** The main brand's interlocked initials. */
const monogram = (color: string, box: Box) =>
  fit(
    () =>
      `<g font-size="100" fill="${color}" ${FACES.serif}><text x="100" y="200">D</text><text x="133" y="223">O</text></g>`,
    box,
  );

/** The second brand's initial in a ring. */
const tamselRoundel = (color: string, canvas: number, size: number) =>
  `<circle cx="${canvas / 2}" cy="${canvas / 2}" r="${size / 2 - 1}" fill="none" stroke="${color}" stroke-width="${size / 48}"/>${lettering('T', 'geometric', color, centred(canvas, canvas, size * 0.42, size * 0.42))}`;

/** A canvas that its content fills, but for a hair of margin. */
const filled = (width: number, height: number, draw: (box: Box) => string): Drawing => ({
  width,
  height,
  body: draw(centred(width, height, width - 1, height - 1)),
});

/**
 * The border's line is centred on the rectangle's edge: from .4, with half of .8 outside, it
 * reaches exactly 0 on the left and 38 on the right. The body comes after the rectangle and so
 * lies on top of it, in the card's own coordinates.
 */
const card = (background: string, body: string): Drawing => ({
  width: 38,
  height: 24,
  body: `<rect x=".4" y=".4" width="37.2" height="23.2" rx="3" fill="${background}" stroke="${LIGHT_GREY}" stroke-width=".8"/>${body}`,
});

/** The second brand's marks are white: they stand on the onboarding's dark backdrop. */
export const MARKS: Record<string, Drawing> = {
  qmLogo: filled(156, 12, (box) => qmWordMark(NAVY, box)),
  qmLogoWhite: filled(286, 22, (box) => qmWordMark(WHITE, box)),
  monogram: filled(30, 30, (box) => monogram(NAVY, box)),
  tamselLogo: filled(96, 96, () => tamselRoundel(WHITE, 96, 96)),
  tamselLogoText: filled(200, 28, (box) => tamselWordMark(WHITE, box)),
  qmMag: filled(216, 45, () => lettering('VU VOD', 'serif', NAVY, centred(216, 45, 200, 32), 12)),
  wardrobeText: filled(220, 24, (box) => lettering('WARDROBE', 'serif', WHITE, box, 16)),
  myStyleTitle: filled(217, 102, (box) => lettering('My Style', 'script', NAVY, box)),
  styleTransition: filled(210, 176, (box) => lettering('Style', 'script', NAVY, box)),
  interestsTransition: filled(211, 79, (box) => lettering('Interests', 'script', NAVY, box)),
  imagePlaceholder: filled(
    240,
    300,
    () => rectangle(240, 300, STONE) + monogram('#D5D2CC', centred(240, 300, 56, 56)),
  ),
  PDPGiftCard: filled(
    320,
    400,
    () =>
      `${rectangle(320, 400, '#6B5A48')}<g transform="translate(35 121)">${rectangle(250, 158, NAVY, 9)}<rect x="9" y="9" width="232" height="140" rx="3" fill="none" stroke="${GOLD}" stroke-width=".6"/>${qmWordMark(IVORY, { x: 45, y: 64, width: 160, height: 14 })}${lettering('GIFT CARD', 'geometric', GOLD, { x: 95, y: 92, width: 60, height: 6 }, 30)}</g>`,
  ),

  // Plain lettering that names a way to pay or to sign in.
  KlarnaLogo: filled(
    92,
    48,
    () =>
      `<g transform="translate(6 7)">${rectangle(80, 34, '#FFB2C7', 8)}</g>${lettering('Klarna', 'bold', CHARCOAL, centred(92, 48, 56, 16))}`,
  ),
  klarnaLogoCropped: filled(56, 14, (box) => lettering('Klarna', 'bold', CHARCOAL, box)),
  paypal: filled(74, 19, (box) => lettering('PayPal', 'bold', '#14387F', box)),
  applePay: filled(
    56,
    23,
    () =>
      glyph('apple', { x: 0, y: 1, width: 17, height: 18 }, { color: CHARCOAL, filled: true }) +
      lettering('Pay', 'bold', CHARCOAL, { x: 20, y: 4, width: 35, height: 18.5 }),
  ),
  google: filled(20, 20, (box) => lettering('G', 'bold', CHARCOAL, box)),
  visaCard: card(WHITE, lettering('VISA', 'bold', '#1A2F7A', centred(38, 24, 25, 9))),
  masterCard: card(
    WHITE,
    '<circle cx="15" cy="12" r="6.5" fill="#C8402F"/><circle cx="23" cy="12" r="6.5" fill="#E5A13A" opacity=".88"/>',
  ),
  amexCard: card('#2F6DA8', lettering('AMEX', 'bold', WHITE, centred(38, 24, 27, 9))),
  discoverCard: card(
    WHITE,
    `${lettering('DISCOVER', 'bold', CHARCOAL, { x: 3.5, y: 7, width: 31, height: 7 })}<rect x="4" y="15" width="30" height="1.6" fill="#E07B2A"/>`,
  ),
};

/** What an app's icon shows, and on what ground. */
interface AppIcon {
  /**
   * A colour. It is painted to the very edges of the canvas, without rounded corners.
   */
  ground: string;
  /** In the middle of a canvas of the given size. */
  sign: (canvas: number) => string;
}

/**
 * Pairs a ground with the main brand's initials in the colour `ink`.
 */
const initials = (ground: string, ink: string): AppIcon => ({
  ground,
  // The size is fixed at 44 and only the position follows the canvas: the box starts at 18 on a
  // canvas of 80 and at 38 on one of 120. The middle two thirds of the larger canvas are again 80
  // points, so the sign looks the same size in `drawIcon` and in `drawIconLayers`.
  sign: (canvas) => monogram(ink, centred(canvas, canvas, 44, 44)),
});

/**
 * `satisfies` checks each entry but keeps the exact keys, so that `APP_ICONS.qm` below is known to
 * exist.
 */
export const APP_ICONS = {
  qm: initials(NAVY, IVORY),
  tamsel: { ground: CHARCOAL, sign: (canvas) => tamselRoundel(WHITE, canvas, 52) },
} satisfies Record<string, AppIcon>;

/**
 * `ondrel` is the main icon itself, not a copy of its colours, so a change to `APP_ICONS.qm` shows
 * in both.
 */
export const ALTERNATIVE_APP_ICONS = {
  saskin: initials(WHITE, NAVY),
  ondrel: APP_ICONS.qm,
  nibbert: initials('#5A1F2B', GOLD),
  rendalo: initials('#7495BC', WHITE),
  vellit: initials('#23402F', IVORY),
  tarnith: initials('#B5643C', IVORY),
  lumaro: initials('#EBC9CB', NAVY),
  espary: initials(GREY, WHITE),
  gavrel: initials(CHARCOAL, GOLD),
  fennock: initials('#B8966B', WHITE),
  kazzle: initials(IVORY, '#996E40'),
} satisfies Record<string, AppIcon>;

/**
 * The box that `filled` offers is ignored, as its margin of half a point would leave a bare rim
 * around the ground. The sign is added last to lie on top.
 */
export const drawIcon = ({ ground, sign }: AppIcon): Drawing =>
  filled(80, 80, () => rectangle(80, 80, ground) + sign(80));

/** Android cuts the icon's shape out of the middle two thirds of these. */
export const drawIconLayers = ({ ground, sign }: AppIcon): Record<'background' | 'foreground', Drawing> => ({
  background: filled(120, 120, () => rectangle(120, 120, ground)),
  foreground: filled(120, 120, () => sign(120)),
});

// Android crops the splash image to a circle, so the word mark keeps to the middle.
export const SPLASHES = {
  qm: filled(220, 220, () => qmWordMark(NAVY, centred(220, 220, 176, 20))),
  tamsel: filled(220, 220, () => tamselWordMark(CHARCOAL, centred(220, 220, 140, 22))),
};

/**
 * Three columns and two rows in steps of 104: an icon of 80 and a gap of 24. `vellit` has index 4,
 * so it stands in column 1 and row 1, at x = 51 + 104 = 155 and y = 62 + 104 = 166. The last icon
 * ends at 339 by 246, which leaves the same 51 and 62 at the far edges. All six share one SVG
 * document, so each clip path needs an id of its own, here the icon's name.
 */
export const APP_ICON_BANNER: Drawing = filled(390, 308, () =>
  (['saskin', 'ondrel', 'nibbert', 'rendalo', 'vellit', 'lumaro'] as const)
    .map(
      (name, index) =>
        `<g transform="translate(${51 + (index % 3) * 104} ${62 + Math.floor(index / 3) * 104})"><clipPath id="${name}">${rectangle(80, 80, WHITE, 18)}</clipPath><g clip-path="url(#${name})">${drawIcon(ALTERNATIVE_APP_ICONS[name]).body}</g></g>`,
    )
    .join(''),
);
