/*
 * Draws a blazer, a coat and a jacket on a pen. Sleeves go first so that the body covers the
 * armholes, then come the fronts, and the collar goes over them; lapels does this for the blazer
 * and the coat, while the jacket borrows the shirt's collar. Cloth added after the collar would
 * lie over it, so what follows is limited to buttons and the coat's belt.
 */
import { BRASS, type Pen } from '@/sandbox/images/drawing/createPen';
import { both, box, mirror, symmetric } from '@/sandbox/images/drawing/paths';
import { fill, stroke } from '@/sandbox/images/drawing/svg';
import { neckLabel, shirtCollar } from './tops';

const HORN = '#3c2a1e';

function lapels(pen: Pen, lapel: string, collar: string) {
  pen.cloth(symmetric('M0,88 Q14,88 25,86 L28,100 L0,100'));
  neckLabel(pen, 110);
  pen.clothPair(collar, 50);
  // The left lapel goes down before the right one, which crosses the middle and lies on top, as
  // the fronts of the blazer do.
  pen.cloth(mirror(lapel), -14);
  pen.cloth(lapel, 14);
}

export function blazer(pen: Pen) {
  pen.clothPair(
    'M84,116 C104,116 110,150 116,220 C122,280 126,340 122,396 L89,400 C88,330 82,270 76,200 Z',
    5,
  );
  pen.foldPairs([98, 150, 108, 300, 8, 3], [92, 280, 118, 296, 4, 4]);
  pen.buttons(116, [370, 378, 386], 2.2, BRASS);
  pen.buttons(-116, [370, 378, 386], 2.2, BRASS);
  pen.add(fill(symmetric('M0,96 L28,96 L60,410 L0,412'), pen.tone(-0.45)));
  // The front passes x 0 and ends at -6, so the copy drawn second overlaps the mirrored one; the
  // lining drawn before both shows in the open neck.
  const front =
    'M27,96 Q56,108 90,116 C88,160 84,190 82,214 C76,260 76,290 80,320 L88,412 Q56,422 30,420 C10,416 0,370 -6,320 L-6,268 Q20,180 27,96 Z';
  pen.cloth(mirror(front));
  pen.cloth(front);
  pen.foldPairs([80, 206, 62, 318, 9, -6]);
  pen.seam(both('M48,232 L46,328'));
  pen.add(fill('M42,196 L49,183 L56,191 L63,184 L71,193 Z', '#f8f5ee'));
  pen.cloth('M39,196 L74,192 L74,201 L39,205 Z');
  pen.cloth(both('M34,332 L78,329 L80,348 L35,351 Z'));
  lapels(
    pen,
    'M24,128 L43,141 L57,139 Q40,210 -5,272 Q16,196 24,128 Z',
    'M25,86 Q40,100 51,127 L41,140 L23,128 Q27,106 25,86 Z',
  );
  pen.buttons(2, [280, 320], 4.4, BRASS);
}

export function coat(pen: Pen) {
  pen.clothPair('M70,112 C90,112 96,146 102,200 C108,250 111,290 108,338 L80,341 C78,290 70,240 62,180 Z', 5);
  pen.foldPairs([84, 146, 96, 290, 7, 3]);
  pen.cloth(both('M79,316 L109,313 L109,322 L80,325 Z'));
  pen.cloth(
    symmetric('M0,98 L27,96 Q50,106 75,112 C74,160 66,210 60,256 C72,320 84,400 90,462 Q44,470 0,469'),
  );
  pen.foldPairs([50, 268, 70, 460, 11, 3], [26, 272, 34, 440, 7], [62, 170, 46, 252, 6]);
  // The body is one shape here, so this line stands for the edge of an overlapping front.
  pen.seam('M-32,200 L-32,256 L-38,468');
  pen.cloth(both('M48,296 L55,294 L67,338 L60,340 Z'));
  pen.inside('M-26,98 L26,98 L0,176 Z');
  lapels(
    pen,
    'M22,126 L40,138 L61,134 Q40,184 -14,208 Q12,166 22,126 Z',
    'M25,86 Q44,98 55,122 L38,137 L21,126 Q27,106 25,86 Z',
  );
  for (const x of [-22, 22]) pen.buttons(x, [222, 292, 330], 4, HORN);
  // The loose end of the belt starts at 262, above the belt's lower edge at 265, and is drawn
  // first so that it seems to hang from behind.
  pen.cloth('M6,262 L19,262 L29,352 L16,358 Z');
  pen.cloth(box(-62, 249, 62, 265, 2), 90);
  pen.add(stroke(box(-9, 247, 9, 267, 3), HORN, 2.6));
}

export function jacket(pen: Pen) {
  const thread = '#d1a463';
  pen.clothPair(
    'M84,118 C110,124 118,170 126,230 C132,280 138,330 135,372 L101,376 C97,330 88,270 78,200 Z',
    8,
  );
  pen.foldPairs([100, 160, 116, 290, 8, 2], [96, 262, 128, 284, 5, 4], [100, 296, 130, 310, 5, 4]);
  pen.cloth(both('M101,372 L135,368 L135,388 L103,392 Z'));
  pen.cloth(symmetric('M0,100 L30,98 Q56,108 88,118 C90,150 87,180 87,204 L81,356 L0,360'));
  pen.foldPairs([82, 200, 66, 340, 9, -6]);
  pen.cloth(box(-82, 352, 82, 373, 2), 90);
  pen.cloth(box(-9, 124, 9, 373));
  pen.seam(both('M9,170 L87,168 M36,198 L42,352 M62,198 L54,352'));
  pen.stitch(
    both(
      'M9,166 L87,164 M39,198 L45,352 M59,198 L51,352 M6,130 L6,370 M9,356 L80,356 M26,196 L28,226 L49,236 L70,226 L72,196',
    ),
    thread,
  );
  pen.cloth(both('M25,174 L73,173 L73,192 L49,203 L25,192 Z'));
  for (const x of [-49, 49]) pen.buttons(x, [192], 3.6, BRASS);
  // The last button sits at 362 on the hem band, which runs from 352 to 373, so the step to it is
  // 54 rather than 52.
  pen.buttons(0, [152, 204, 256, 308, 362], 3.8, BRASS);
  shirtCollar(pen);
}
