/*
 * Turns a tree of native views into one HTML page in which each box is placed absolutely from its
 * measured frame. The drawing walks the tree from the roots, and for each view puts a skin, the
 * view's own content and its children into one element. On the way it gathers the font files in
 * use, and sets views that stand apart aside as layers. The screen comes first in the page, then
 * the layers, then the keyboard.
 */
import { relative } from 'node:path';
import { escape as escapeHtml } from 'es-toolkit/string/escape';
import { kebabCase } from 'es-toolkit/string/kebabCase';
import { type Frame, isApart } from '../native/layout/Layout';
import { type NativeViews, shownChildren } from '../native/NativeViews';
import type { NativeView, Props } from '../native/types';

type Css = Record<string, string | number | undefined>;

const SIDES = ['Top', 'Right', 'Bottom', 'Left'];
const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];

/**
 * Undefined values are dropped, so callers can hand over optional props without checking them
 * first.
 */
const styleOf = (css: Css) =>
  Object.entries(css)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${kebabCase(name)}:${value}`)
    .join(';');

/**
 * Only the style is escaped here, as it may hold quotes, for instance around a font's name.
 * Content goes in as markup, so callers must escape plain text themselves.
 */
const element = (name: string, css: Css, content = '', attributes = '') =>
  `<${name} ${attributes} style="${escapeHtml(styleOf(css))}">${content}</${name}>`;

/** From the number that React Native sends for a colour. */
function colorOf(value: unknown): string | undefined {
  if (typeof value !== 'number') return undefined;
  // The number holds alpha, red, green and blue from the highest byte down: 0xff336699 gives
  // rgba(51,102,153,1). The unsigned shift also copes with negative numbers, so -1 is opaque
  // white.
  const [alpha = 0, ...rgb] = [24, 16, 8, 0].map((bits) => (value >>> bits) & 255);
  return `rgba(${rgb.join()},${alpha / 255})`;
}

/**
 * Numbers are points and become px, zero included. Strings such as "50%" pass unchanged, and null
 * or an empty string gives undefined, which styleOf drops.
 */
const lengthOf = (value: unknown) =>
  typeof value === 'number' ? `${value}px` : value ? String(value) : undefined;

function transformOf({ transform }: Props): string | undefined {
  if (!Array.isArray(transform) || transform.length === 0) return undefined;
  // The order of the steps is kept, since CSS transforms depend on it: [{ translateX: 10 }, {
  // scale: 2 }] becomes "translateX(10px) scale(2)". Only translations need a unit added.
  const steps = transform.flatMap((step: object) => Object.entries(step));
  return steps
    .map(([name, value]) => `${name}(${name.startsWith('translate') ? lengthOf(value) : value})`)
    .join(' ');
}

const originOf = ({ transformOrigin }: Props) =>
  Array.isArray(transformOrigin) ? transformOrigin.map(lengthOf).join(' ') : undefined;

/**
 * A corner's own radius wins over the general one, even when it is 0.
 */
const radiusOf = (props: Props): Css =>
  Object.fromEntries(
    CORNERS.map((corner) => [
      `border${corner}Radius`,
      lengthOf(props[`border${corner}Radius`] ?? props.borderRadius),
    ]),
  );

const borderOf = (props: Props): Css =>
  Object.fromEntries(
    SIDES.map((side) => {
      // A side's own width wins over the general one: with borderWidth 1 and borderTopWidth 3, the
      // top gets 3px and the other sides 1px. Without either, the width is 0 and nothing shows.
      const width = props[`border${side}Width`] ?? props.borderWidth ?? 0;
      const color = colorOf(props[`border${side}Color`] ?? props.borderColor) ?? 'black';
      return [`border${side}`, `${width}px ${props.borderStyle ?? 'solid'} ${color}`];
    }),
  );

function drawPicture({ props }: NativeView): string {
  // The source may be one value or a list, and flat() makes a list of both. Only the first entry
  // is drawn, be it a plain string or an object with a uri.
  const [source] = [props.source ?? props.src].flat() as { uri?: string }[];
  const url = typeof source === 'string' ? source : source?.uri;
  if (!url) return '';
  const fit = String(props.resizeMode ?? props.contentFit ?? 'cover').replace('stretch', 'fill');
  const tint = colorOf(props.tintColor);
  // { right: 4, bottom: 0 } becomes "right 4px bottom 0px". Without a position the property is
  // left out and the browser centres the picture.
  const place = Object.entries(props.contentPosition ?? {}).map(([side, gap]) => `${side} ${lengthOf(gap)}`);
  const css = { objectFit: fit, objectPosition: place.join(' ') || undefined };
  if (!tint) return element('img', css, '', `class=fill src="${escapeHtml(url)}"`);
  // A tinted picture is a box of the tint's colour, masked by the picture's alpha. A mask has no
  // size called "fill", so stretching is written as 100% 100%.
  const mask = `url("${url}") center/${fit === 'fill' ? '100% 100%' : fit} no-repeat`;
  return element('div', { background: tint, mask }, '', 'class=fill');
}

function drawGradient({ props }: NativeView): string {
  // Points are fractions of the box. Without them the gradient runs from the middle of the top to
  // the middle of the bottom.
  const { colors, locations, startPoint = [0.5, 0], endPoint = [0.5, 1] } = props as Record<string, number[]>;
  const [[fromX = 0, fromY = 0], [toX = 0, toY = 0]] = [startPoint, endPoint];
  const stops = colors?.map((color, index) => {
    const place = locations?.[index];
    return `${colorOf(color)}${place === undefined ? '' : ` ${place * 100}%`}`;
  });
  // CSS measures from straight up and atan2 from the right, both clockwise as y grows downwards,
  // hence the added quarter turn. The default points give π/2 + π/2 = π, which is downwards.
  const angle = Math.atan2(toY - fromY, toX - fromX) + Math.PI / 2;
  return element('div', { background: `linear-gradient(${angle}rad,${stops})` }, '', 'class=fill');
}

/** The shapes of react-native-svg, whose native props are nearly SVG's attributes. */
function drawShape({ type, props, children }: NativeView): string {
  const paint = (name: string) => {
    // A paint is either an object with a payload or the bare value. Object() lets null and
    // undefined be asked for a payload without throwing. Null then means "none", while undefined
    // leaves the attribute out, so that the shape inherits from its group.
    const value = Object(props[name]).payload ?? props[name];
    return value === null ? 'none' : colorOf(value);
  };
  const attributes = {
    ...props,
    fill: paint('fill'),
    stroke: paint('stroke'),
    transform: Array.isArray(props.matrix) ? `matrix(${props.matrix})` : undefined,
  };
  // Only strings and numbers can be attributes, so this also drops arrays, objects and whatever
  // was set to undefined above.
  const text = Object.entries(attributes)
    .filter(([, value]) => ['string', 'number'].includes(typeof value))
    .map(([name, value]) => `${kebabCase(name)}="${escapeHtml(String(value))}"`);
  // RNSVGPath becomes path, and RNSVGGroup becomes g.
  const name = type.replace('RNSVG', '').replace('Group', 'g').toLowerCase();
  return `<${name} ${text.join(' ')}>${children.map(drawShape).join('')}</${name}>`;
}

function drawText({ view: { type, props }, paragraph, inset }: Frame): string {
  if (!paragraph) return '';
  // An input without any text shows its placeholder instead, in the placeholder's colour or else
  // gray.
  const isEmpty = type.includes('TextInput') && !props.text && !props.value && !props.defaultValue;
  if (isEmpty && !props.placeholder) return '';
  const lines = paragraph.lines.flatMap(({ spans, baseline }) =>
    spans
      .filter(({ inline }) => !inline)
      .map(({ text, x, face, size, spacing, style }) => {
        const color = isEmpty ? (colorOf(props.placeholderTextColor) ?? 'gray') : colorOf(style.color);
        const css = {
          font: `${size}px "${face.file}"`,
          letterSpacing: `${spacing}px`,
          textDecoration: style.textDecorationLine as string,
          fill: color,
        };
        // SVG places text by its baseline, so the line's baseline is added to the top inset.
        // Without xml:space, runs of spaces would collapse and the words after them would shift.
        const place = `xml:space=preserve x=${inset.left + x} y=${inset.top + baseline}`;
        return element('text', css, escapeHtml(text), place);
      }),
  );
  return `<svg class=fill>${lines.join('')}</svg>`;
}

/** What a view paints itself, beneath its children. */
function drawOwn(frame: Frame): string {
  const { view } = frame;
  const { type, props } = view;
  if (/ImageView|ExpoImage/.test(type)) return drawPicture(view);
  if (type.includes('LinearGradient')) return drawGradient(view);
  if (type.startsWith('RNSVGSvgView')) {
    // A missing part of the box counts as 0, but without a width no viewBox is written at all, and
    // the shapes keep their own units.
    const box = ['minX', 'minY', 'vbWidth', 'vbHeight'].map((name) => props[name] ?? 0).join(' ');
    const shapes = view.children.map(drawShape).join('');
    return `<svg class=fill ${props.vbWidth ? `viewBox="${box}"` : ''}>${shapes}</svg>`;
  }
  // Whatever else the system draws is shown by its name.
  if (/Indicator|Switch|WebView|Video|Map|Camera|Picker/.test(type))
    return `<small class=fill>${type}</small>`;
  return drawText(frame);
}

/** The phone's screen as a page for a browser. */
export function drawPage(views: NativeViews): string {
  const fonts = new Set<string>();
  const layers: string[] = [];

  function draw(view: NativeView): string {
    const frame = views.frameOf(view);
    // A view without a frame is left out together with everything beneath it.
    if (!frame) return '';
    for (const { spans } of frame.paragraph?.lines ?? []) for (const { face } of spans) fonts.add(face.file);
    const { props } = view;
    // The parent's offset is taken off the view's position: x 30 under an offset of 10 ends up at
    // left 20. A view without a parent keeps its position.
    const offset = frame.parent ? views.offsetOf(frame.parent.view) : { x: 0, y: 0 };
    const css: Css = {
      left: `${frame.x - offset.x}px`,
      top: `${frame.y - offset.y}px`,
      width: `${frame.width}px`,
      height: `${frame.height}px`,
      opacity: props.opacity as number,
      overflow: view.type.includes('ScrollView') ? 'hidden' : (props.overflow as string),
      transform: transformOf(props),
      transformOrigin: originOf(props),
      zIndex: props.zIndex as number,
      ...radiusOf(props),
    };
    // Background and border get an element of their own. On the outer box, a border would push the
    // absolutely placed children inwards by its width.
    const skin = { background: colorOf(props.backgroundColor), ...borderOf(props), ...radiusOf(props) };
    // Taken before the children are drawn, as they may add layers too. If an outer view starts at
    // 0 and an inner one is added meanwhile, the outer is put in at 0 and the inner moves to 1, so
    // it is painted later.
    const place = layers.length;
    // Children of an SVG view are drawn by drawShape from within drawOwn, so going through them
    // here would paint them twice.
    const children = view.type.startsWith('RNSVG') ? '' : shownChildren(view).map(draw).join('');
    const drawn = element('div', css, element('div', skin, '', 'class=fill') + drawOwn(frame) + children);
    if (!isApart(view)) return drawn;
    // Under what lies within it.
    layers.splice(place, 0, drawn);
    return '';
  }

  // This has to run before the page is put together, because drawing is what fills fonts and
  // layers.
  const screen = views.roots.map(draw).join('');
  const keyboard = element('div', {
    top: `${views.keyboard.top}px`,
    bottom: 0,
    width: '100%',
    background: 'silver',
  });
  // Font addresses are relative to the working directory, so whoever serves the page must resolve
  // them from there.
  const faces = [...fonts].map(
    (file) => `@font-face{font-family:"${file}";src:url("/${relative('', file)}")}`,
  );
  // Isolation keeps a zIndex among its siblings, so a high one deep in the tree can't rise above
  // another branch.
  return `<!doctype html><meta charset=utf-8><style>
    ${faces.join('\n')}
    body { margin: 0; text-rendering: geometricPrecision }
    div, .fill { position: absolute; box-sizing: border-box; isolation: isolate }
    .fill { inset: 0; width: 100%; height: 100%; border-radius: inherit }
  </style>${screen}${layers.join('')}${keyboard}`;
}
