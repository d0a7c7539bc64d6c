import compact from 'lodash/compact';
import uniq from 'lodash/uniq';
import type { Frame } from './native/layout/Layout';
import type { Paragraph } from './native/layout/paragraph';
import { type NativeViews, shownChildren } from './native/NativeViews';
import type { Device, NativeView, Point, Screen } from './native/types';

/** In points, from the screen's corner. */
interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

const boxOf = ({ x, y, width, height }: Point & { width: number; height: number }): Box => ({
  left: x,
  top: y,
  right: x + width,
  bottom: y + height,
});

/** What no eye sees. */
const TOLERANCE = 0.7;

const textOf = ({ lines }: Paragraph) =>
  lines
    .flatMap(({ spans }) => spans.map(({ text }) => text))
    .join('')
    .trim();

/** Every text as it is drawn: one without room ends in an ellipsis. */
export function drawnTexts(views: NativeViews): string[] {
  const read = (view: NativeView): string[] => {
    const paragraph = views.frameOf(view)?.paragraph;
    return paragraph ? [textOf(paragraph)] : shownChildren(view).flatMap(read);
  };
  return views.roots.flatMap(read);
}

/** How far a text's own letters reach, and not only the lines that they stand on. */
function inkOf({ lines }: Paragraph, at: Point): Box {
  const letters = lines.flatMap(({ spans, baseline }) =>
    spans
      .filter(({ inline, text }) => !inline && text.trim())
      .map(({ face, size, text, x, width }) => {
        const reach = face.reach(text);
        return {
          left: x - reach.left * size,
          right: x + width + (reach.right - reach.advance) * size,
          top: baseline - reach.up * size,
          bottom: baseline + reach.down * size,
        };
      }),
  );
  return {
    left: at.x + Math.min(...letters.map(({ left }) => left)),
    right: at.x + Math.max(...letters.map(({ right }) => right)),
    top: at.y + Math.min(...letters.map(({ top }) => top)),
    bottom: at.y + Math.max(...letters.map(({ bottom }) => bottom)),
  };
}

function leaves(ink: Box, box: Box): string | undefined {
  const excess = {
    left: box.left - ink.left,
    right: ink.right - box.right,
    top: box.top - ink.top,
    foot: ink.bottom - box.bottom,
  };
  const [side, most = 0] = Object.entries(excess).sort(([, a], [, b]) => b - a)[0] ?? [];
  return most > TOLERANCE ? `${most.toFixed(1)} points at the ${side}` : undefined;
}

/** Where a phone stops painting: at views that hide what leaves them, and at the screen's edges. */
function findCut(views: NativeViews, screen: Screen, frame: Frame, painted: Box): string | undefined {
  let reach = painted;
  const cuts: (string | undefined)[] = [];
  for (let inner = frame, outer = frame.parent; outer; inner = outer, outer = outer.parent) {
    const { type, props } = outer.view;
    if (type.includes('ScrollView')) {
      // Whoever scrolls there finds the text.
      const isWide = inner.width > outer.width + 1;
      reach = {
        ...reach,
        ...(isWide ? { left: Infinity, right: -Infinity } : { top: Infinity, bottom: -Infinity }),
      };
    } else if (props.overflow === 'hidden') {
      // A closed accordion, for one, shows nothing of it.
      if (outer.height < 1 || outer.width < 1) return undefined;
      cuts.push(leaves(reach, boxOf(views.placeOf(outer.view))));
    }
  }
  cuts.push(leaves(reach, { left: 0, top: 0, right: screen.width, bottom: screen.height }));
  return cuts.find(Boolean);
}

/** The text that a shopper can't read whole, fields that are cut off, and the fonts that the phone replaces by others. */
export function findTextFaults(views: NativeViews, { fonts, screen }: Device): string[] {
  function check(view: NativeView): string[] {
    const frame = views.frameOf(view);
    const paragraph = frame?.paragraph;
    const text = paragraph && textOf(paragraph);
    if (!text) return shownChildren(view).flatMap(check);
    const box = boxOf(views.placeOf(view));
    const letters = inkOf(paragraph, { x: box.left + frame.inset.left, y: box.top + frame.inset.top });
    const isField = view.type.includes('TextInput');
    // What is typed scrolls along in its field.
    const ink = isField ? { ...letters, left: box.left, right: box.right } : letters;
    const isTurned = JSON.stringify(view.props.transform)?.includes('rotate');
    const cut = !isTurned && (leaves(ink, box) ?? findCut(views, screen, frame, isField ? box : ink));
    const missing = paragraph.lines.flatMap(({ spans }) => spans.map(({ style }) => fonts.missing(style)));
    const style = JSON.stringify(view.props, ['fontFamily', 'fontSize', 'lineHeight', 'height', 'width']);
    return [
      ...(cut ? [`Cut by ${cut}: "${text}" ${style}`] : []),
      ...compact(missing).map((what) => `No phone has ${what}: "${text}"`),
    ];
  }
  return uniq(views.roots.flatMap(check));
}
