/*
 * Draws dresses, a skirt and legwear on a pen, from back to front. Trousers and jeans share legs
 * and differ in what is added over them, while shorts have an outline of their own; these three
 * end with waistband, which must come last to cover the upper edge of the cloth.
 */
import { BRASS, type Pen, WALNUT } from '@/sandbox/images/drawing/createPen';
import { both, box, mirror, repeat, symmetric } from '@/sandbox/images/drawing/paths';
import { fill, stroke } from '@/sandbox/images/drawing/svg';
import { neckLabel } from './tops';

export function dress(pen: Pen) {
  pen.clothPair('M52,106 C70,108 82,132 88,156 Q70,168 52,166 Z', 25);
  pen.cloth(symmetric('M0,216 L39,216 C70,270 104,370 124,446 Q108,460 86,456 Q66,470 42,463 Q22,474 0,468'));
  pen.foldPairs([32, 230, 90, 456, 13, 8], [18, 232, 44, 462, 13, 3], [36, 232, 66, 330, 5, 3]);
  pen.folds([2, 236, -2, 466, 10]);
  pen.cloth(symmetric('M0,102 Q14,102 26,97 L56,107 C54,130 56,150 53,166 Q46,196 39,222 L0,224'));
  pen.inside(symmetric('M0,104 Q14,104 25,99 Q18,132 0,156'));
  neckLabel(pen, 109);
  pen.seam(`M0,156 L0,220 ${both('M50,142 Q26,166 24,218')}`);
  pen.foldPairs([44, 168, 30, 216, 5]);
  pen.buttons(0, [168, 185, 202], 2.3);
  // The belt from 215 to 227 hides the join where the bodice, ending at 224, overlaps the skirt,
  // which starts at 216.
  pen.piece(box(-41, 215, 41, 227, 2), WALNUT);
  pen.add(stroke(box(-7, 213, 7, 229, 3), BRASS, 2.2));
}

export function gown(pen: Pen) {
  pen.add(stroke(both('M34,100 L32,140'), pen.tone(-0.15), 2.2));
  pen.inside(box(-40, 152, 40, 172));
  pen.cloth(
    symmetric(
      'M0,166 Q20,156 32,134 Q42,150 47,168 C44,196 36,214 37,234 C42,262 53,284 52,320 C52,370 70,430 88,466 Q66,478 44,472 Q22,482 0,476',
    ),
  );
  pen.seam(both('M46,178 Q22,192 0,180'));
  pen.folds([-34, 236, 44, 300, 9, -10], [-44, 270, 30, 350, 8, -12], [-20, 196, -22, 250, 8]);
  pen.foldPairs([34, 320, 50, 470, 12, -6], [10, 350, 14, 474, 9], [47, 370, 74, 466, 5]);
}

export function skirt(pen: Pen) {
  pen.cloth(symmetric('M0,128 L54,126 C78,190 108,320 126,398 Q66,420 0,420'));
  for (let pleat = -5; pleat <= 5; pleat += 1) {
    // The hem rises with the square of the distance from the middle, to follow the skirt's curved
    // edge: pleat 0 ends at 420, pleat 4 at 409.
    const hemY = Math.round(420 - pleat * pleat * 0.66);
    pen.folds([pleat * 9, 136, pleat * 22, hemY, 7, pleat]);
    pen.seam(`M${pleat * 9},134 Q${pleat * 17},270 ${pleat * 22},${hemY}`);
  }
  pen.cloth(symmetric('M0,114 Q28,114 52,110 L55,130 Q28,135 0,135'), 90);
  pen.buttons(42, [122], 3, BRASS);
}

/**
 * Callers set top 10 to 14 units above their cloth's upper edge and pass roughly its half width.
 * Trousers give 52 for cloth that starts at 64 to 66, so the band, which runs down to 70, covers
 * it.
 */
function waistband(pen: Pen, top: number, halfWidth: number, buttonColour: string) {
  pen.inside(symmetric(`M0,${top - 5} L${halfWidth - 3},${top - 3} L${halfWidth},${top + 8} L0,${top + 8}`));
  pen.cloth(
    symmetric(
      `M0,${top + 3} Q30,${top + 3} ${halfWidth},${top - 2} L${halfWidth + 2},${top + 13} Q30,${top + 18} 0,${top + 18}`,
    ),
  );
  pen.plain(
    both(`${box(24, top + 1, 28, top + 21)} ${box(halfWidth - 9, top - 1, halfWidth - 5, top + 18)}`),
  );
  // The fly ends 108 below top, which keeps it above the point where the legs part: 160 against
  // 176 on trousers, 252 against 272 on shorts.
  pen.seam(`M0,${top + 18} L0,${top + 108}`);
  pen.stitch(`M13,${top + 20} L13,${top + 72} Q12,${top + 84} 0,${top + 88}`);
  pen.buttons(2, [top + 10], 3.4, buttonColour);
}

function legs(pen: Pen) {
  pen.cloth(
    symmetric('M0,66 L61,64 C72,100 76,140 75,180 C74,270 72,360 69,450 L19,452 C15,360 10,260 0,176'),
  );
  pen.foldPairs(
    [4, 172, 52, 150, 5, 4],
    [10, 200, 24, 340, 8],
    [66, 200, 62, 420, 7],
    [24, 404, 66, 420, 4, 3],
  );
}

export function trousers(pen: Pen) {
  legs(pen);
  pen.foldPairs([36, 74, 45, 450, 4]);
  pen.seam(both('M36,72 L45,436 M50,70 L71,128'));
  pen.cloth(both('M18,436 L70,434 L70,452 L19,454 Z'));
  waistband(pen, 52, 60, WALNUT);
}

export function jeans(pen: Pen) {
  legs(pen);
  // Three fades of 0.04 lie one on another, so the leg is palest down its middle. A quadratic
  // curve bulges half way to its control point, hence width * 2 gives a bulge of about width.
  for (const width of [7, 13, 19]) {
    const fade = `M42,120 Q${42 + width * 2},230 44,360 Q${42 - width * 2},230 42,120`;
    pen.add(fill(`${fade} ${mirror(fade)}`, '#ffffff', 0.04));
  }
  pen.add(stroke(both(repeat(138, 162, 12, (y) => `M12,${y + 8} L56,${y - 6}`)), '#ffffff', 2, 0.07));
  pen.seam(both('M32,70 Q36,100 69,102'));
  pen.stitch(both('M29,70 Q33,104 69,106 M71,130 Q72,280 66,434 M4,186 Q16,300 22,434'), '#d1a463');
  pen.plain(both('M18,434 L70,432 L70,452 L19,454 Z'), 0.42);
  waistband(pen, 52, 60, BRASS);
}

export function shorts(pen: Pen) {
  pen.cloth(symmetric('M0,158 L80,154 C98,210 106,280 112,346 L18,360 Q10,310 0,272'));
  pen.foldPairs([6, 268, 66, 240, 6, 4], [50, 180, 66, 340, 7], [16, 290, 34, 340, 6]);
  pen.seam(both('M64,162 L94,220'));
  pen.cloth(both('M15,344 L111,330 L114,349 L18,363 Z'));
  waistband(pen, 144, 79, WALNUT);
}
