/*
 * Draws bags, shoes, a cap, neckwear and gift pieces by sending shapes and strokes to the pen
 * passed in. The functions return nothing; the drawing is what the pen gathers, and calls run from
 * back to front, so a later shape hides the edges of an earlier one. Outlines lie about x 0, and
 * symmetric is given the right half of one, from the middle round to the middle. Shapes given no
 * colour take the pen's own, while brass, walnut and ivory parts stay the same for any subject.
 */
import { BRASS, IVORY, type Pen, WALNUT } from '@/sandbox/images/drawing/createPen';
import { both, box, repeat, symmetric } from '@/sandbox/images/drawing/paths';
import { dot, fill, stroke } from '@/sandbox/images/drawing/svg';

export function cap(pen: Pen) {
  // Drawn before the crown, which starts at y 198 and leaves 8 of this tab's 12 units in sight.
  pen.plain(box(-36, 190, -14, 202, 5));
  pen.cloth('M-130,372 C-146,260 -98,198 -24,198 C44,198 84,248 88,322 Q40,392 -130,372 Z');
  pen.seam('M-24,198 C-70,220 -84,290 -76,375 M-24,198 C16,216 30,270 28,334');
  // These rows keep 4 units outside the seams above: -28 beside -24 at the crown, -80 beside -76
  // at the edge.
  pen.stitch('M-28,199 C-74,220 -88,290 -80,375 M-20,199 C20,216 34,270 32,334 M-130,363 Q-60,372 0,362');
  pen.folds([-104, 250, -112, 330, 10, -8]);
  pen.cloth(
    'M-46,374 Q10,316 88,318 C124,330 154,352 164,380 C124,366 92,394 48,390 C10,388 -14,378 -46,374 Z',
  );
  pen.stitch(
    'M-28,368 C20,378 44,384 70,380 C104,374 120,358 148,364 M-14,358 C26,368 52,372 74,367 C100,362 112,349 134,350',
  );
  pen.buttons(-92, [252], 2.4, pen.tone(-0.3));
  pen.buttons(-28, [242], 2.4, pen.tone(-0.3));
  pen.emblem(54, 280, 1.9);
}

export function loafer(pen: Pen) {
  pen.piece('M-152,362 L-76,366 L-78,390 L-148,390 Z', '#3a281c');
  pen.piece('M-155,356 L160,362 Q166,372 152,378 C100,392 40,392 0,384 Q-44,370 -78,372 L-154,368 Z', WALNUT);
  pen.piece('M-144,280 Q-80,270 -12,262 L10,310 L-120,316 Z', '#d8b88c');
  // The upper goes over the heel, sole and lining and hides their joins; of these four shapes it
  // alone takes the pen's colour.
  pen.plain(
    'M-146,278 C-110,300 -60,308 -30,294 Q-24,270 -12,256 C14,262 40,294 84,312 C124,322 160,332 160,362 C110,380 40,380 0,374 Q-44,360 -78,362 L-152,358 C-162,330 -156,300 -146,278 Z',
  );
  pen.add(
    stroke('M56,312 Q110,322 140,340', '#ffffff', 7, 0.1),
    stroke('M-140,300 Q-148,324 -142,346', '#ffffff', 6, 0.08),
  );
  pen.seam('M10,316 Q80,350 150,340 M-112,296 Q-104,330 -112,358');
  pen.stitch('M10,320 Q80,354 152,344 M-146,286 C-110,308 -60,316 -28,302');
  pen.plain('M4,266 L36,286 Q10,314 2,350 L-30,346 Q-24,300 4,266 Z', -0.1);
  pen.add(fill('M12,286 Q10,304 -4,314 Q-2,296 12,286 Z', pen.tone(-0.6)));
}

export function sneaker(pen: Pen) {
  pen.inside('M-144,268 Q-90,270 -44,254 L-20,300 L-120,310 Z');
  pen.plain('M-56,280 Q-56,246 -38,240 Q-10,256 10,286 Z', -0.06);
  pen.plain(
    'M-148,262 C-128,262 -112,292 -80,290 Q-52,286 -40,262 C0,280 40,308 84,316 C126,320 158,330 158,364 L-154,364 C-162,330 -154,296 -148,262 Z',
  );
  pen.piece('M-148,262 Q-134,262 -120,278 Q-130,300 -156,304 Z', IVORY);
  pen.seam('M-54,286 Q0,318 56,330 L70,314 M56,330 Q50,346 32,360 M-156,320 Q-110,322 -96,360');
  pen.stitch('M-56,290 Q0,322 52,333 M-156,325 Q-114,327 -101,360');
  // Each eyelet lies 17 right and 8 down from the last, following the slope of the opening, and
  // its lace runs up from it: lace 2 starts at -2,299.
  pen.add(
    repeat(
      0,
      5,
      1,
      (lace) =>
        dot(-36 + lace * 17, 283 + lace * 8, 2.8, BRASS) +
        stroke(`M${-36 + lace * 17},${283 + lace * 8} l12,-15`, IVORY, 4),
    ),
  );
  pen.piece('M-157,356 Q0,364 160,354 Q168,376 152,388 L-148,390 Q-160,388 -157,356 Z', '#f7f4ec');
  pen.stitch('M-154,367 Q0,374 160,365', '#b9b09c');
  pen.emblem(-62, 330, 1.3);
}

export function tote(pen: Pen) {
  const handle = 'M-52,250 L-52,200 C-52,96 52,96 52,200 L52,250';
  // The far handle is shifted to the right and drawn first, so that the bag hides its lower ends.
  pen.add(stroke('M-42,210 C-42,108 60,108 60,210', '#4a3221', 7));
  pen.inside('M-118,206 L-104,194 L108,194 L118,206 Z');
  pen.cloth(symmetric('M0,206 L122,202 L104,378 Q102,390 88,390 L0,390'));
  pen.foldPairs([108, 216, 92, 380, 11, -5]);
  pen.stitch('M-120,211 L120,211');
  pen.plain(symmetric('M0,358 L106,358 L104,378 Q102,390 88,390 L0,390'), -0.2);
  pen.add(stroke(handle, WALNUT, 8));
  pen.piece(both('M44,222 L60,222 L60,256 L52,266 L44,256 Z'), WALNUT);
  pen.stitch(handle, '#d8b88c');
  for (const x of [-52, 52]) pen.buttons(x, [248], 3, BRASS);
  pen.emblem(0, 292, 1.5);
}

export function satchel(pen: Pen) {
  const strap = 'M-92,236 C-100,50 100,50 92,236';
  pen.add(stroke(strap, pen.tone(-0.18), 9), stroke(both(box(85, 214, 99, 236, 6)), BRASS, 3));
  pen.stitch(strap);
  pen.plain(symmetric('M0,228 L92,228 C116,290 118,390 40,390 L0,390'), -0.14);
  pen.plain(symmetric('M0,222 L84,222 Q98,222 100,244 C108,320 70,350 0,352'));
  pen.stitch(symmetric('M0,229 L82,229 Q92,229 93,245 C100,315 66,343 0,345'));
  pen.plain('M-11,280 L11,280 L11,368 L0,378 L-11,368 Z', -0.08);
  pen.add(stroke(`${box(-16, 314, 16, 342, 8)} M0,314 L0,334`, BRASS, 3.6));
}

export function scarf(pen: Pen) {
  // Hangs threads 5 apart over a width of 70. The remainder keeps its sign in JavaScript, so
  // threads from x -78 end 1, 2 and 3 units to the left in turn, while those from x 8 end 1 right,
  // straight below and 1 left.
  const fringe = (left: number, top: number) =>
    pen.add(
      stroke(
        repeat(left, left + 70, 5, (x) => `M${x},${top} q2,12 ${(x % 3) - 1},26`),
        pen.tone(-0.1),
        2.2,
      ),
    );
  pen.plain(symmetric('M0,66 C40,66 66,80 66,116 L0,106'), -0.22);
  // Both fringes start 2 units above the end of their tail and are drawn before it, so no gap
  // shows at the join.
  fringe(-78, 388);
  pen.cloth('M24,84 Q50,72 64,96 C76,150 -2,220 -4,390 L-82,390 C-76,230 22,160 24,84 Z', 8);
  fringe(8, 418);
  pen.cloth('M-24,84 Q-50,72 -64,96 C-76,160 4,230 4,420 L82,420 C80,230 -22,160 -24,84 Z', -8);
  pen.folds([20, 230, 36, 416, 10, 8], [46, 270, 62, 416, 7, 4], [-36, 260, -48, 386, 10, -4]);
  pen.cloth('M-48,176 Q0,160 46,172 Q56,200 44,226 Q0,240 -46,228 Q-56,200 -48,176 Z', 80);
  pen.folds([-46, 196, 48, 190, 7, -8], [-44, 214, 44, 210, 5, -6]);
}

export function tie(pen: Pen) {
  pen.add(stroke('M-12,120 C-84,40 84,40 12,120', pen.tone(-0.15), 11));
  pen.cloth('M-4,140 L10,140 L48,360 L38,380 L20,366 Z', 45);
  pen.cloth(symmetric('M0,140 L10,140 C24,190 34,320 37,412 L0,452'), 45);
  pen.folds([0, 146, 0, 210, 7]);
  // The knot goes on last and reaches y 150, covering the tops of both blades, which start at 140.
  pen.cloth(symmetric('M0,112 L22,106 Q20,132 10,148 L0,150'), -45);
}

export function giftCard(pen: Pen) {
  pen.piece(box(-128, 152, 152, 330, 4), IVORY);
  pen.add(stroke('M-128,154 L12,250 L152,154', '#d5cbb6', 1));
  pen.plain(box(-148, 212, 128, 386, 12));
  pen.add(stroke(box(-136, 224, 116, 374, 5), BRASS, 1), stroke('M-54,340 L34,340', BRASS, 1));
  pen.emblem(-10, 288, 3);
}

/** Sealed, for what is given rather than bought. */
export function letter(pen: Pen) {
  pen.piece(box(-150, 196, 150, 386, 4), IVORY);
  pen.add(stroke('M-148,384 L-34,288 M148,384 L34,288', '#d5cbb6', 1));
  pen.piece('M-149,198 L149,198 L12,306 Q0,314 -12,306 Z', IVORY);
  // A corner radius of 30 on a square of 60 makes a circle about 0,304, the point where the emblem
  // is then set.
  pen.plain(box(-30, 274, 30, 334, 30));
  pen.emblem(0, 304, 1.7);
}

export function giftBox(pen: Pen) {
  // The lid drawn next overlaps this by 8 units, from 262 to 270, and stands 8 wider at either
  // side.
  pen.plain(box(-112, 262, 112, 390, 2), -0.08);
  pen.plain(box(-120, 230, 120, 270, 2));
  pen.piece(box(-13, 230, 13, 390), BRASS);
  pen.piece(both('M0,228 C20,170 84,166 78,204 C74,228 30,230 0,228 Z'), BRASS);
  pen.piece(box(-12, 212, 12, 233, 6), BRASS);
  pen.emblem(66, 334, 1.7);
}
