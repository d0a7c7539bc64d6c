/*
 * Draws shirts and knitwear on a pen and lends its label and collar to other garments. Shared
 * outlines and helpers give the parts, which go down as sleeves, body, folds, then neck and
 * trimmings, with later calls covering earlier ones. The constants hold the right side alone, so
 * they pass through clothPair, symmetric or both to gain the left.
 */
import { IVORY, type Pen } from '@/sandbox/images/drawing/createPen';
import { both, box, symmetric } from '@/sandbox/images/drawing/paths';
import { fill, stroke } from '@/sandbox/images/drawing/svg';

const SHORT_SLEEVE = 'M84,120 C108,130 128,176 143,214 L100,236 L78,196 Z';
const LONG_SLEEVE =
  'M82,118 C108,124 116,170 124,230 C131,280 137,330 134,378 L101,382 C97,330 88,270 78,200 Z';
const CUFF = 'M103,376 L133,373 L132,404 L106,406 Z';
const BODY = 'M0,100 L30,98 Q56,110 85,120 C88,150 84,180 84,204 C82,270 85,340 88,404 Q44,412 0,411';
/**
 * Ends at 383, below the hem's start at 380, so in knitBody the body must follow the hem to cover
 * the join.
 */
const KNIT_BODY = 'M0,100 L30,98 Q56,108 85,119 C88,150 85,180 86,204 C87,270 90,340 82,378 Q44,384 0,383';
const KNIT_HEM = 'M0,380 Q44,381 81,375 L79,403 Q40,409 0,408';

export function neckLabel(pen: Pen, y: number) {
  pen.add(fill(box(-9, y, 9, y + 7), '#1f2d4d'), stroke(`M-5,${y + 3.5} L5,${y + 3.5}`, '#dcc38a', 0.9));
}

function torsoFolds(pen: Pen) {
  pen.foldPairs([80, 200, 52, 330, 10, -8], [70, 300, 62, 398, 7, 4], [78, 134, 72, 200, 6, -6]);
  pen.folds([-22, 250, -30, 396, 9, 4], [26, 290, 20, 400, 7]);
}

function longSleeves(pen: Pen) {
  pen.clothPair(LONG_SLEEVE, 8);
  pen.foldPairs([100, 160, 116, 290, 8, 2], [96, 268, 126, 290, 5, 4], [112, 310, 120, 374, 6]);
}

export function shirtCollar(pen: Pen, rib = false) {
  // The method is called without its pen, so neither plain nor cloth may depend on "this".
  const cut = rib ? pen.plain : pen.cloth;
  cut(symmetric('M0,86 Q16,86 28,84 L33,102 L0,128'));
  pen.inside(symmetric('M0,96 Q14,96 25,92 Q18,112 0,127'));
  neckLabel(pen, 101);
  cut(both('M28,84 Q38,94 43,106 Q40,130 31,149 Q12,140 1,126 Q22,108 28,84 Z'));
}

/**
 * Here width is the depth of the neck rib: its inner edge falls at 133 - width, so 127 for the
 * tee's 6 and 123 for the sweater's 10.
 */
function crewNeck(pen: Pen, width: number) {
  pen.ribbed(symmetric('M0,97 Q16,97 29,93 L37,101 C34,124 16,133 0,133'));
  pen.inside(
    symmetric(`M0,104 Q16,104 ${35 - width},99 C${32 - width},116 14,${133 - width} 0,${133 - width}`),
  );
  neckLabel(pen, 108);
}

export function polo(pen: Pen) {
  pen.clothPair(SHORT_SLEEVE, 26);
  pen.ribbed(both('M139,206 L144,219 L103,240 L97,228 Z'));
  pen.cloth(symmetric(BODY));
  torsoFolds(pen);
  pen.foldPairs([98, 150, 116, 212, 6]);
  pen.stitch('M-86,397 Q0,410 86,397');
  pen.plain(box(-8, 122, 8, 194));
  pen.stitch(box(-6, 182, 6, 192));
  pen.buttons(0, [143, 169]);
  shirtCollar(pen, true);
  pen.emblem(48, 182);
}

export function tee(pen: Pen) {
  pen.clothPair(SHORT_SLEEVE, 26);
  pen.cloth(symmetric(BODY));
  torsoFolds(pen);
  pen.foldPairs([98, 150, 116, 216, 6]);
  pen.stitch(`M-86,397 Q0,410 86,397 ${both('M140,207 L97,229')}`);
  crewNeck(pen, 6);
  pen.emblem(48, 178);
}

export function shirt(pen: Pen) {
  longSleeves(pen);
  // Here the cuff lies over the sleeve; knitBody draws it first instead, so there the sleeve lies
  // over the ribbing.
  pen.clothPair(CUFF, 90);
  pen.buttons(124, [391], 2.3);
  pen.buttons(-124, [391], 2.3);
  pen.cloth(
    symmetric(
      'M0,100 L30,98 Q56,110 85,119 C88,150 84,180 84,204 C80,270 82,330 86,388 C66,392 56,424 0,424',
    ),
  );
  torsoFolds(pen);
  pen.seam(both('M40,114 L84,128'));
  pen.cloth(box(-7, 124, 7, 424));
  pen.cloth('M28,180 L66,180 L66,218 L47,226 L28,218 Z');
  pen.stitch('M28,188 L66,188');
  pen.buttons(0, [150, 194, 238, 282, 326, 370]);
  shirtCollar(pen);
  // These come after the collar because they sit on its points, which reach y 149.
  pen.buttons(30, [140], 1.7);
  pen.buttons(-30, [140], 1.7);
}

function knitBody(pen: Pen) {
  pen.ribbed(both(CUFF));
  longSleeves(pen);
  pen.ribbed(symmetric(KNIT_HEM));
  pen.cloth(symmetric(KNIT_BODY));
  pen.foldPairs([82, 200, 58, 330, 10, -8], [76, 366, 20, 372, 5, 5], [78, 134, 74, 200, 6, -6]);
}

export function sweater(pen: Pen) {
  knitBody(pen);
  crewNeck(pen, 10);
  pen.emblem(48, 178);
}

export function cardigan(pen: Pen) {
  knitBody(pen);
  // The knit body is drawn closed, and this wedge opens the neck; the two front bands then cover
  // its slanting edges.
  pen.inside('M-28,100 L28,100 L0,218 Z');
  neckLabel(pen, 110);
  pen.cloth(both(box(30, 304, 70, 354, 3)));
  pen.ribbed(both(box(30, 298, 70, 309)));
  pen.ribbed('M-28,94 Q0,99 28,94 L26,104 Q0,108 -26,104 Z');
  pen.plain('M-27,93 L-39,101 Q-30,170 -4,226 L5,212 Q-20,160 -27,93 Z');
  // This band carries on down to 408 across x 0 and gives the buttons, 40 apart from 232, their
  // ground.
  pen.plain('M27,93 L39,101 Q30,170 8,222 L8,408 L-8,408 L-8,218 Q19,160 27,93 Z');
  pen.buttons(0, [232, 272, 312, 352, 392], 4.4, '#6b4a30');
}

export function hoodie(pen: Pen) {
  knitBody(pen);
  pen.cloth(symmetric('M0,290 L42,290 Q46,326 66,338 L62,374 L0,378'));
  pen.stitch(both('M37,292 Q41,330 64,343'));
  pen.cloth(symmetric('M0,60 C30,60 52,78 56,106 C54,130 22,146 0,152'));
  // This smaller shape within the hood leaves a rim of cloth around it, 18 deep at the top, from
  // 60 to 78.
  pen.inside(symmetric('M0,78 C18,78 33,86 35,102 C32,120 12,134 0,144'));
  pen.foldPairs([46, 88, 20, 138, 5, 12]);
  pen.seam('M0,60 L0,112');
  pen.add(stroke('M13,140 Q19,175 15,214 M-13,140 Q-16,180 -19,206', IVORY, 2.4));
  pen.emblem(50, 188);
}
