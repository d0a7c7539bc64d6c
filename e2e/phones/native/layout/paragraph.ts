import { upperFirst } from 'es-toolkit/string/upperFirst';
import type { Device, NativeView, Props } from '../types';
import type { Face } from './Fonts';

/** Text of one style. */
export interface Span {
  text: string;
  style: Props;
  face: Face;
  size: number;
  spacing: number;
  lineHeight?: number;
  /** A view that stands on the line as a letter does. */
  inline?: { view: NativeView; width: number; height: number };
}

interface Line {
  /** Each from the paragraph's left edge. */
  spans: (Span & { x: number; width: number })[];
  /** From the paragraph's top. */
  baseline: number;
  wrapsAt: Range['wrapsAt'];
}

export interface Paragraph {
  lines: Line[];
  width: number;
  height: number;
}

const INHERITED = [
  'allowFontScaling',
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'maxFontSizeMultiplier',
  'textAlign',
  'textDecorationLine',
  'textTransform',
];

const TRANSFORMS: Record<string, (text: string) => string> = {
  uppercase: (text) => text.toUpperCase(),
  lowercase: (text) => text.toLowerCase(),
  capitalize: (text) => text.replace(/\S+/g, upperFirst),
};

export function createSpan({ os, screen, fonts }: Device, text: string, style: Props): Span {
  const { fontSize = 14, letterSpacing = 0, lineHeight, textTransform, maxFontSizeMultiplier } = style;
  const most = Number(maxFontSizeMultiplier) || Number.POSITIVE_INFINITY;
  const scale = style.allowFontScaling === false ? 1 : screen.fontScale;
  const grow = Math.min(scale, most);
  return {
    text: TRANSFORMS[String(textTransform)]?.(text) ?? text,
    style,
    face: fonts.find(style),
    size: fontSize * grow,
    // Android limits the growth of neither the space between letters nor the lines.
    spacing: letterSpacing * (os === 'android' ? scale : 1),
    lineHeight: lineHeight && lineHeight * (os === 'android' ? scale : grow),
  };
}

const INLINE = '\uFFFC';

/** The text of a `<Text>` and of those within it, each in the style that it inherits and its own. */
export function spansOf(
  device: Device,
  view: NativeView,
  measure: (inline: NativeView) => { width: number; height: number },
  inherited: Props = {},
): Span[] {
  const { type, props, children } = view;
  if (type === 'RCTRawText') return [createSpan(device, String(props.text), inherited)];
  if (!type.endsWith('Text'))
    return [{ ...createSpan(device, INLINE, inherited), inline: { view, ...measure(view) } }];
  const own = INHERITED.filter((name) => props[name] != null).map((name) => [name, props[name]]);
  const style = { ...inherited, ...Object.fromEntries(own) };
  return children.flatMap((child) => spansOf(device, child, measure, style));
}

const widthOf = (spans: Span[]) =>
  spans.reduce((sum, { text, face, size, spacing, inline }) => {
    if (inline) return sum + inline.width;
    const words = text.split(/(?<= )/).map((word) => face.reach(word).advance);
    return sum + words.reduce((total, word) => total + word, 0) * size + text.length * spacing;
  }, 0);

function slice(spans: Span[], start: number, end: number): Span[] {
  let offset = 0;
  return spans.flatMap((span) => {
    const text = span.text.slice(Math.max(0, start - offset), Math.max(0, end - offset));
    offset += span.text.length;
    return text ? [{ ...span, text }] : [];
  });
}

interface Range {
  start: number;
  end: number;
  /** Where the line ran out of room, if it did. */
  wrapsAt?: 'space' | 'letter';
}

/** Breaks text as both systems do, but for hyphenation and Android's balancing of lines. */
function breakLines(spans: Span[], room: number): Range[] {
  const text = spans.map((span) => span.text).join('');
  const fits = (from: number, to: number) => widthOf(slice(spans, from, to)) <= room + 0.01;
  const lines: Range[] = [];
  let start = 0;
  let end = 0;
  const finishLine = (next: number, wrapsAt?: Range['wrapsAt']) => {
    lines.push({ start, end, wrapsAt });
    start = next;
  };
  for (const { 0: word, index } of text.matchAll(/[\n\uFFFC]|[^\n\uFFFC -]*-+|[^\n\uFFFC -]+/g)) {
    const wordEnd = index + word.length;
    if (word === '\n') finishLine(wordEnd);
    else if (end > start && !fits(start, wordEnd)) finishLine(index, 'space');
    end = wordEnd;
    // A word that is longer than a line breaks between letters.
    while (end > start + 1 && !fits(start, end)) {
      end = start + 1;
      while (fits(start, end + 1)) end += 1;
      finishLine(end, 'letter');
      end = wordEnd;
    }
  }
  finishLine(end);
  return lines;
}

/** How far a line's box reaches above and below the baseline for this span. */
function boxOf({ os, screen }: Device, span: Span, isFirst: boolean, isLast: boolean) {
  const { face, size, lineHeight, style, inline } = span;
  if (inline) return { up: inline.height, down: 0 };
  const up = face.ascent * size;
  const down = face.descent * size;
  if (os === 'ios') {
    const spare = lineHeight ? lineHeight - up - down : 0;
    // Text that has room stands in the middle of its line. What is missing goes off the top.
    return spare > 0 ? { up: up + spare / 2, down: down + spare / 2 } : { up: up + spare, down };
  }
  const pixels = (value: number) => Math.round(value * screen.scale);
  const points = (value: number) => value / screen.scale;
  if (lineHeight) {
    const spare = Math.ceil(lineHeight * screen.scale) - pixels(up) - pixels(down);
    return {
      up: points(pixels(up) + Math.ceil(spare / 2)),
      down: points(pixels(down) + Math.floor(spare / 2)),
    };
  }
  const isPadded = style.includeFontPadding !== false;
  return {
    up: points(isPadded && isFirst ? Math.ceil(face.top * size * screen.scale) : pixels(up)),
    down: points(isPadded && isLast ? Math.ceil(face.bottom * size * screen.scale) : pixels(down)),
  };
}

/** Cuts the last line that is allowed, so that an ellipsis fits behind it. */
function truncate(spans: Span[], { start, end }: Range, room: number): Span[] {
  for (let last = end; ; last--) {
    const kept = slice(spans, start, last);
    const tail = { ...(kept.at(-1) ?? spans[0]), text: '…' } as Span;
    if (last <= start || widthOf([...kept, tail]) <= room) return [...kept, tail];
  }
}

/** The part of a line's free room that lies before it. */
const ALIGNMENTS: Record<string, number> = { center: 0.5, right: 1 };

function placeSpans(spans: Span[], room: number): Line['spans'] {
  const free = Number.isFinite(room) ? room - widthOf(spans) : 0;
  let x = free * (ALIGNMENTS[String(spans[0]?.style.textAlign)] ?? 0);
  return spans.map((span) => {
    const placed = { ...span, x, width: widthOf([span]) };
    x += placed.width;
    return placed;
  });
}

export function layOutText(device: Device, spans: Span[], room: number, maxLines = 0): Paragraph {
  const ranges = breakLines(spans, room);
  const kept = maxLines > 0 ? ranges.slice(0, maxLines) : ranges;
  const texts = kept.map(({ start, end }) => slice(spans, start, end));
  const next = ranges[kept.length];
  if (next) texts[texts.length - 1] = truncate(spans, { ...next, start: kept.at(-1)?.start ?? 0 }, room);

  let height = 0;
  const lines = texts.map((text, index): Line => {
    const measured = text.length > 0 ? text : spans.slice(0, 1);
    const boxes = measured.map((span) => boxOf(device, span, index === 0, index === texts.length - 1));
    const baseline = height + Math.max(...boxes.map(({ up }) => up));
    height = baseline + Math.max(...boxes.map(({ down }) => down));
    return { spans: placeSpans(text, room), baseline, wrapsAt: kept[index]?.wrapsAt };
  });

  const toPixel = (value: number) => Math.ceil(value * device.screen.scale - 0.001) / device.screen.scale;
  return { lines, width: toPixel(Math.max(...texts.map(widthOf))), height: toPixel(height) };
}
