import { compact } from 'es-toolkit/array/compact';
import { uniq } from 'es-toolkit/array/uniq';
import { around, type Box, boxOf, inkOf, textOf } from './ink';
import type { Frame } from './native/layout/Layout';
import type { Paragraph } from './native/layout/paragraph';
import { type NativeViews, shownChildren } from './native/NativeViews';
import type { Device, NativeView, Screen } from './native/types';

/** In points: an eye does not see so little cut off. */
const TOLERANCE = 0.7;

/** Every text as it is drawn: one without room ends in an ellipsis. */
export function drawnTexts(views: NativeViews): string[] {
  const read = (view: NativeView): string[] => {
    const paragraph = views.frameOf(view)?.paragraph;
    return paragraph ? [textOf(paragraph)] : shownChildren(view).flatMap(read);
  };
  return views.roots.flatMap(read);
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

/** Letters need some air, also where they still fit. */
const MIN_GAP = 4;

/** The frame that a text runs into, as a button's or a field's. */
function findTouchedBorder(views: NativeViews, frame: Frame, ink: Box): string | undefined {
  for (let outer = frame.parent; outer && !outer.view.type.includes('ScrollView'); outer = outer.parent) {
    const { borderWidth, borderColor } = outer.view.props;
    if (!borderWidth || (typeof borderColor === 'number' && borderColor >>> 24 === 0)) continue;
    const box = boxOf(views.placeOf(outer.view));
    const gap = Math.min(ink.left - box.left, box.right - ink.right) - Number(borderWidth);
    return gap < MIN_GAP ? `${gap.toFixed(1)} points from its border` : undefined;
  }
}

const writtenIn = ({ type, props, children }: NativeView): string =>
  type === 'RCTRawText' ? String(props.text) : children.map(writtenIn).join('');

/** Two longer words need not fit on one line. */
const MOST_TOGETHER = 15;

/** A name can be long. What has a few words, such as a button or a field's title, is to be read whole. */
const SHORT = 20;
const isShortened = (view: NativeView, drawn: string) =>
  drawn.endsWith('…') && !writtenIn(view).trim().endsWith('…') && writtenIn(view).trim().length <= SHORT;

/** A last line of one short word, in a heading or a centred message that could spare it another. */
function isWordAlone(view: NativeView, { lines }: Paragraph, { fontScale }: Screen): boolean {
  const isTitle = view.props.role === 'heading' || view.props.accessibilityRole === 'header';
  if (!isTitle && lines[0]?.spans[0]?.style.textAlign !== 'center') return false;
  // Labels have few words to spare, and some texts break where they are told to.
  const written = writtenIn(view);
  if (written.trim().split(' ').length < 4 || written.includes('\n')) return false;
  const [before = '', last = ''] = lines.slice(-2).map(({ spans }) => spans.map(({ text }) => text).join(''));
  const pair = `${before.trimEnd()} ${last.trim()}`.split(' ').slice(-2).join(' ');
  return (
    lines.length > 1 &&
    /\S \S/.test(before) &&
    /^\w\S*$/.test(last.trim()) &&
    pair.length <= MOST_TOGETHER / fontScale
  );
}

/** A long word that goes on in the next line. The last line may end in an ellipsis instead. */
const breaksWord = ({ lines }: Paragraph) => lines.slice(0, -1).some(({ wrapsAt }) => wrapsAt === 'letter');

/** Lines that went on growing where their letters had stopped. Small letters may have more air. */
const isTornApart = ({ lines }: Paragraph) =>
  lines.some(({ spans }) =>
    spans.some(
      ({ style, size, lineHeight = 0 }) =>
        style.maxFontSizeMultiplier && lineHeight > size * (size > 20 ? 1.7 : 2),
    ),
  );

/** The text that a shopper can't read whole, fields that are cut off, and the fonts that the phone replaces by others. */
export function findTextFaults(views: NativeViews, { fonts, screen }: Device): string[] {
  function check(view: NativeView): string[] {
    const frame = views.frameOf(view);
    const paragraph = frame?.paragraph;
    const text = paragraph && textOf(paragraph);
    if (!text) return shownChildren(view).flatMap(check);
    const box = boxOf(views.placeOf(view));
    const letters = around(
      inkOf(paragraph, { x: box.left + frame.inset.left, y: box.top + frame.inset.top }),
    );
    const isField = view.type.includes('TextInput');
    // What is typed scrolls along in its field.
    const ink = isField ? { ...letters, left: box.left, right: box.right } : letters;
    const isTurned = JSON.stringify(view.props.transform)?.includes('rotate');
    const cut = !isTurned && (leaves(ink, box) ?? findCut(views, screen, frame, isField ? box : ink));
    const touched = !isTurned && !isField && !cut && findTouchedBorder(views, frame, ink);
    const missing = paragraph.lines.flatMap(({ spans }) => spans.map(({ style }) => fonts.missing(style)));
    const style = JSON.stringify(view.props, ['fontFamily', 'fontSize', 'lineHeight', 'height', 'width']);
    return [
      ...(touched ? [`${touched}: "${text}" ${style}`] : []),
      ...(isShortened(view, text) ? [`Shortened: "${writtenIn(view)}" ${style}`] : []),
      ...(!isField && breaksWord(paragraph) ? [`Breaks within a word: "${text}" ${style}`] : []),
      ...(isTornApart(paragraph) ? [`Torn apart: "${text}" ${style}`] : []),
      ...(isWordAlone(view, paragraph, screen) ? [`Leaves a word alone: "${text}" ${style}`] : []),
      ...(cut ? [`Cut by ${cut}: "${text}" ${style}`] : []),
      ...compact(missing).map((what) => `No phone has ${what}: "${text}"`),
    ];
  }
  return uniq(views.roots.flatMap(check));
}
