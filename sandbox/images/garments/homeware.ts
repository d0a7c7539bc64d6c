/*
 * Draws furniture, bedding and ornaments on a pen, centred on x 0 and layered from back to front.
 * Frames and feet come early, cushions and covers go over them, and trimmings such as piping and
 * nail heads follow. The rug is laid out as if seen from above, the furniture as if from the
 * front.
 */
import { BRASS, IVORY, type Pen, WALNUT } from '@/sandbox/images/drawing/createPen';
import { both, box, repeat, symmetric } from '@/sandbox/images/drawing/paths';
import { dot, fill, stroke } from '@/sandbox/images/drawing/svg';

export function towel(pen: Pen) {
  // Listed from the bottom of the pile up, with each towel 2 units over the one below: 322 over
  // 320, then 260 over 258.
  for (const [halfWidth, top, bottom] of [
    [138, 320, 390],
    [120, 258, 322],
    [96, 208, 260],
  ] as const) {
    const middle = (top + bottom) / 2;
    pen.cloth(box(-halfWidth, top, halfWidth, bottom, 25));
    pen.add(fill(box(halfWidth - 62, top + 1, halfWidth - 44, bottom - 1), pen.tone(-0.16)));
    pen.seam(
      `M${halfWidth - 67},${top} L${halfWidth - 67},${bottom} M${halfWidth - 39},${top} L${halfWidth - 39},${bottom}`,
    );
    pen.folds([-halfWidth + 4, middle + 8, halfWidth - 8, middle + 14, 12, -8]);
  }
  pen.emblem(-20, 232, 1.3);
}

export function bedding(pen: Pen) {
  pen.piece(both(box(136, 370, 148, 392)), WALNUT);
  pen.piece(symmetric('M0,130 Q80,130 138,150 L138,290 L0,290'), WALNUT);
  pen.piece(symmetric('M0,142 Q76,142 126,159 L126,290 L0,290'), '#dccfb8');
  pen.piece(both('M4,184 Q62,192 120,184 Q114,222 122,262 L2,262 Q10,222 4,184 Z'), '#faf8f3');
  pen.clothPair('M10,210 Q60,217 112,210 Q108,240 116,268 L6,268 Q14,240 10,210 Z');
  // The cover starts at 262 and hides the feet of the pillows, which reach 268; the turned sheet
  // drawn later then hides the cover's own edge.
  pen.cloth(symmetric('M0,262 L128,262 Q156,286 162,320 L166,378 Q120,386 80,380 Q40,386 0,382'));
  pen.folds([-158, 322, 158, 322, 9, 4]);
  pen.foldPairs([140, 324, 146, 380, 8], [78, 330, 82, 380, 7]);
  pen.piece(symmetric('M0,258 L130,258 Q146,270 152,290 Q70,296 0,293'), '#faf8f3');
  pen.add(stroke('M-146,284 Q0,291 146,284', pen.tone(-0.1), 2));
}

export function pillow(pen: Pen) {
  const outline = symmetric(
    'M0,148 Q70,148 128,130 Q134,132 132,140 C118,210 120,310 134,382 Q134,391 126,390 Q66,380 0,382',
  );
  pen.cloth(outline);
  pen.foldPairs([126, 138, 70, 200, 11, 5], [128, 384, 74, 326, 11, -5], [112, 180, 112, 350, 14, -6]);
  pen.folds([-100, 366, 100, 366, 14, 6]);
  // The piping reuses the outline and comes last, so that folds do not cut across the edge.
  pen.add(stroke(outline, pen.tone(-0.2), 3));
}

export function lamp(pen: Pen) {
  // The stem is tucked under the base at its foot and the shade at its head, leaving about 13
  // units, from 215 to 228, in view.
  pen.plain(box(-4, 190, 4, 240));
  pen.plain(symmetric('M0,228 L14,228 Q8,244 14,254 C52,280 44,326 14,356 Q10,366 26,374 L0,374'));
  pen.add(stroke('M-18,276 Q-30,300 -18,328', '#ffffff', 5, 0.28));
  pen.plain(`${box(-46, 378, 46, 390, 2)} ${box(-34, 370, 34, 379, 3)}`, -0.1);
  pen.piece(symmetric('M0,84 Q30,84 56,87 L98,208 Q50,215 0,215'), '#fbf3df');
  pen.add(
    stroke(
      repeat(-9, 9, 1, (pleat) => `M${pleat * 6},87 L${pleat * 10.4},210`),
      '#c9b68f',
      0.8,
      0.55,
    ),
  );
}

export function rug(pen: Pen) {
  // Half the height is 1.4 times the reach: with y 250 and reach 78 the points lie at 140.8 and
  // 359.2.
  const diamond = (y: number, reach: number) =>
    symmetric(`M0,${y - reach * 1.4} L${reach},${y} L0,${y + reach * 1.4}`);
  // The threads run the full length from 56 to 444 and the rug over them covers 70 to 430, leaving
  // a fringe of 14 at each end.
  pen.add(
    stroke(
      repeat(-124, 124, 4, (x) => `M${x},56 L${x},444`),
      '#d9ccb2',
      1.8,
    ),
  );
  pen.cloth(box(-126, 70, 126, 430, 2));
  // The wide border goes down first and its dashes follow the same box on top. The diamonds at the
  // centre likewise go from large to small, since a larger one filled later would hide the rest.
  pen.add(
    stroke(box(-108, 88, 108, 412), pen.tone(-0.3), 20),
    stroke(box(-108, 88, 108, 412), IVORY, 7, 0.6, '7 7'),
    stroke(`${box(-120, 76, 120, 424)} ${box(-95, 101, 95, 399)}`, BRASS, 2),
    fill(both('M90,106 L90,160 L50,106 Z M90,394 L90,340 L50,394 Z'), IVORY, 0.5),
    stroke(diamond(250, 78), IVORY, 4, 0.6, '4 4'),
    fill(diamond(250, 64), pen.tone(-0.3)),
    fill(diamond(250, 44), IVORY, 0.75),
    fill(diamond(250, 26) + diamond(124, 9) + diamond(376, 9), BRASS),
  );
}

export function armchair(pen: Pen) {
  pen.piece(both('M92,358 L112,358 L107,392 L99,392 Z'), '#3a281c');
  pen.cloth(symmetric('M0,136 C50,136 94,140 98,176 L92,310 L0,310'));
  for (const x of [-48, 0, 48]) pen.buttons(x, [186, 232], 2.8, pen.tone(-0.25));
  pen.foldPairs([48, 150, 48, 284, 7], [86, 200, 80, 290, 10]);
  pen.cloth(box(-100, 322, 100, 364, 5));
  pen.cloth(box(-88, 284, 88, 328, 16));
  pen.seam('M-84,296 Q0,290 84,296');
  pen.clothPair('M86,364 L84,266 C80,226 142,222 142,262 Q140,280 124,286 L118,364 Z');
  pen.add(stroke('M-114,357 L114,357', BRASS, 3, 1, '2.6 3'));
}

export function sofa(pen: Pen) {
  pen.piece(both('M146,364 L164,364 Q166,374 159,378 L158,385 L152,385 L151,378 Q144,374 146,364 Z'), WALNUT);
  pen.add(dot(-155, 387, 4, BRASS), dot(155, 387, 4, BRASS));
  pen.cloth(symmetric('M0,226 C70,226 150,228 156,252 L152,330 L0,330'));
  // The pair starts at x 1, not 0, which leaves a gap of 2 units between the cushions.
  pen.clothPair('M1,222 Q2,214 12,214 Q72,208 132,216 Q141,217 141,226 Q146,270 140,310 L1,310 Z');
  pen.foldPairs([136, 220, 104, 250, 7, 3], [6, 218, 30, 246, 6, -3], [16, 290, 130, 290, 10, -5]);
  pen.piece(both('M84,254 Q110,254 134,244 Q134,278 146,306 L92,312 Q94,282 84,254 Z'), IVORY);
  pen.add(stroke(both('M93,262 Q110,261 127,254 Q128,280 136,301 L100,305 Q101,284 93,262 Z'), BRASS, 1.2));
  pen.cloth(box(-150, 334, 150, 366, 4));
  pen.clothPair(
    'M1,308 Q1,300 12,300 Q72,295 132,300 Q142,300 142,308 L142,330 Q142,338 132,338 L10,338 Q1,338 1,330 Z',
  );
  pen.seam(both('M3,310 Q72,306 140,310 M3,333 Q72,336 140,333'));
  pen.clothPair('M140,366 L138,296 C132,260 186,256 184,290 Q182,304 172,309 L168,366 Z');
  pen.seam(both('M146,362 L144,295 C141,268 179,265 178,289 Q176,300 166,305 L163,362'));
  pen.add(stroke('M-136,360 L136,360', BRASS, 2.4, 1, '2.2 2.6'));
}

/** A sample of upholstery with pinked edges, on its card. */
export function cutting(pen: Pen) {
  // The zigzag along the lower edge runs from right to left: 252 wide at 12.6 a tooth makes 20,
  // numbered 0 to 19, and the last ends at -126, where the path closes up the side.
  const teeth = repeat(
    0,
    19,
    1,
    (tooth) => `L${126 - tooth * 12.6 - 6.3},372 L${126 - (tooth + 1) * 12.6},365`,
  );
  pen.cloth(`M-126,170 L126,170 L126,365 ${teeth} Z`);
  pen.folds([-70, 200, -96, 360, 16, 8], [60, 200, 88, 360, 18, -8]);
  pen.piece(box(-130, 146, 130, 192, 3), IVORY);
  pen.add(
    dot(-110, 169, 4, BRASS),
    dot(110, 169, 4, BRASS),
    stroke('M-92,169 L-20,169 M20,169 L92,169', BRASS, 1),
  );
  pen.add(fill(symmetric('M0,159 L7,169 L0,179'), BRASS));
}

export function vase(pen: Pen) {
  // The foot of a leaf and how far it reaches, negative for the left. The two curves cancel out,
  // so a leaf of reach -30 goes from -14,176 to its tip at -44,156 and back.
  const leaves = [
    [-14, 176, -30],
    [-30, 138, 24],
    [-46, 112, -30],
    [-60, 88, -18],
    [16, 160, 32],
    [28, 130, -22],
    [44, 104, 30],
  ] as const;
  pen.add(
    stroke('M0,230 Q-14,150 -62,86 M2,230 Q10,160 46,102', '#5c5238', 1.8),
    fill(
      leaves
        .map(
          ([x, y, reach]) => `M${x},${y} q${reach * 0.2},-20 ${reach},-20 q${-reach * 0.1},20 ${-reach},20`,
        )
        .join(''),
      '#76805c',
    ),
  );
  // The vase rises to 212 and so hides the feet of the stems, which start at 230.
  pen.plain(symmetric('M0,212 L30,212 Q20,232 28,248 C90,276 78,350 42,390 L0,390'));
  pen.add(stroke('M-36,276 Q-58,304 -44,346', '#ffffff', 7, 0.2));
  pen.seam('M-26,246 Q0,252 26,246 M-48,382 Q0,387 48,382');
}
