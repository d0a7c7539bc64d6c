// The shop tab's front pictures: the catalogue's own drawings, before the powder-blue silk. They stand under the category
// titles in what height those leave. The lower that is, the more of a picture's width is seen.
import { BRASS } from '@/sandbox/images/drawing/createPen';
import { box } from '@/sandbox/images/drawing/paths';
import { fill, gradient, group, stroke, svgDocument } from '@/sandbox/images/drawing/svg';
import { drawSubject, HOOK } from '@/sandbox/images/drawSubject';
import { item, standing } from '@/sandbox/images/scenes/props';

const WIDTH = 940;
const PIXELS_PER_POINT = 2;
/** In points from the picture's foot. */
const STAGE = 64;

const stageLight = gradient(
  'stage',
  [0, 1],
  [
    [0, '#c3cfdf'],
    [0.25, '#e4e9f0'],
    [1, '#f1f3f6'],
  ],
);

/** The display, over and over, on a stage. */
function shopWindow(height: number, period: number, display: (id: string) => string): Buffer {
  const stage = `<defs>${stageLight}</defs>${fill(box(-WIDTH, height - STAGE, WIDTH, height), 'url(#stage)')}`;
  const displays = [-1, 0, 1].map((place) =>
    group(`translate(${place * period} ${height})`, display(`d${place}`)),
  );
  const points = { width: WIDTH, height };
  const pixels = { width: WIDTH * PIXELS_PER_POINT, height: height * PIXELS_PER_POINT };
  return Buffer.from(svgDocument(pixels, points, stage + displays.join('')));
}

const accessories = (id: string) =>
  standing(item('vase', 'White'), `${id}a`, -146, -24, 0.38) +
  standing(item('giftBox', 'Navy'), `${id}b`, -58, -24, 0.32) +
  standing(item('loafer', 'Espresso'), `${id}c`, 42, -20, 0.3) +
  standing(item('satchel', 'Saddle'), `${id}d`, 142, -24, 0.34);

const RAIL_Y = -318;
const GARMENTS = [
  item('shirt', 'White', 'pinstripe'),
  item('polo', 'Hunter Green'),
  item('blazer', 'Navy'),
  item('sweater', 'Cream', 'cable'),
];
const clothesRail = (id: string) =>
  stroke(`M-190,${RAIL_Y} L190,${RAIL_Y}`, BRASS, 3) +
  GARMENTS.map((garment, index) =>
    group(
      `translate(${(index - 1.5) * 92} ${RAIL_Y}) scale(0.52) translate(0 ${-HOOK})`,
      drawSubject(garment, `${id}r${index}`, true),
    ),
  ).join('') +
  standing(item('tote', 'Saddle'), `${id}a`, 118, -24, 0.32) +
  standing(item('sneaker', 'White'), `${id}b`, -112, -22, 0.32) +
  standing(item('cap', 'Red'), `${id}c`, 4, -28, 0.26);

export const SHOP_WINDOWS = {
  qmShopWindow: shopWindow(150, 390, accessories),
  tamselShopWindow: shopWindow(336, 4 * 92, clothesRail),
};
