// The shop tab's front pictures: the catalogue's own drawings, staged before the powder-blue silk.
// The category titles are set over the middle of each, so that is left clear.
import { BRASS } from '@/sandbox/images/drawing/createPen';
import { box } from '@/sandbox/images/drawing/paths';
import { fill, gradient, group, stroke, svgDocument } from '@/sandbox/images/drawing/svg';
import { drawSubject, HOOK } from '@/sandbox/images/drawSubject';
import { plinth } from '@/sandbox/images/editorialPicture';
import { item, standing } from '@/sandbox/images/scenes/props';
import type { Cloth } from './cloth';

export const SHOP_WINDOW_SILK: Cloth = { shadow: [168, 190, 216], light: [233, 240, 249], seed: 2.6 };

const POINTS = { width: 390, height: 780 };
export const SHOP_WINDOW_PIXELS = { width: POINTS.width * 2.5, height: POINTS.height * 2.5 };

const STAGE_Y = 716;

const stageLight = gradient(
  'stage',
  [0, 1],
  [
    [0, '#c3cfdf'],
    [0.25, '#e4e9f0'],
    [1, '#f1f3f6'],
  ],
);
const stage = `<defs>${stageLight}</defs>${fill(box(-200, STAGE_Y, 200, POINTS.height), 'url(#stage)')}`;

/** Drawn at half size, for finer fluting. */
const column = (x: number, top: number, halfWidth: number, foot: number) =>
  group('scale(0.5)', plinth(x * 2, top * 2, halfWidth * 2, foot * 2));

const accessories =
  column(-154, 612, 30, 738) +
  standing(item('vase', 'White'), 'a', -154, 610, 0.38) +
  column(146, 690, 42, 748) +
  standing(item('satchel', 'Saddle'), 'b', 146, 688, 0.34) +
  standing(item('giftBox', 'Navy'), 'c', -66, 756, 0.32) +
  standing(item('loafer', 'Espresso'), 'd', 40, 760, 0.3);

const RAIL_Y = 462;
const clothesRail =
  stroke(`M-200,${RAIL_Y} L200,${RAIL_Y}`, BRASS, 3) +
  [
    item('shirt', 'White', 'pinstripe'),
    item('polo', 'Hunter Green'),
    item('blazer', 'Navy'),
    item('sweater', 'Cream', 'cable'),
  ]
    .map((garment, index) =>
      group(
        `translate(${(index - 1.5) * 92} ${RAIL_Y}) scale(0.52) translate(0 ${-HOOK})`,
        drawSubject(garment, `r${index}`, true),
      ),
    )
    .join('') +
  standing(item('tote', 'Saddle'), 'a', 118, 756, 0.32) +
  standing(item('sneaker', 'White'), 'b', -112, 758, 0.32) +
  standing(item('cap', 'Red'), 'c', 4, 752, 0.26);

const picture = (display: string) => Buffer.from(svgDocument(SHOP_WINDOW_PIXELS, POINTS, stage + display));

export const SHOP_WINDOWS = { qmShopWindow: picture(accessories), tamselShopWindow: picture(clothesRail) };
