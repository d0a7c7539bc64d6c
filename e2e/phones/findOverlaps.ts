import { sortBy } from 'es-toolkit/array/sortBy';
import { uniq } from 'es-toolkit/array/uniq';
import { type Box, boxOf, common, inkOf, textOf } from './ink';
import { isApart } from './native/layout/Layout';
import { type NativeViews, shownChildren } from './native/NativeViews';
import type { NativeView, Screen } from './native/types';

/** Something painted. A list of them goes from the back to the front. */
interface Layer {
  kind: 'words' | 'picture' | 'ground';
  name: string;
  /** What is left of it by the views that it scrolls in. */
  box: Box;
  isCut?: boolean;
}

/** What no eye minds. */
const TOLERANCE = 2;

const isThere = ({ left, top, right, bottom }: Box) => right - left > TOLERANCE && bottom - top > TOLERANCE;

const isWithin = (inner: Box, outer: Box) =>
  inner.left >= outer.left - TOLERANCE &&
  inner.top >= outer.top - TOLERANCE &&
  inner.right <= outer.right + TOLERANCE &&
  inner.bottom <= outer.bottom + TOLERANCE;

/** Where a view is drawn cannot be told once it is turned or scaled, and what is fading is on its way. */
const isUncertain = ({ props }: NativeView) =>
  (typeof props.opacity === 'number' && props.opacity < 0.95) ||
  /rotate|scale|matrix/.test(JSON.stringify(props.transform ?? ''));

const isOpaque = ({ props }: NativeView) =>
  typeof props.backgroundColor === 'number' && props.backgroundColor >>> 24 === 255;

/** A field without words is as high as if it had one. */
const isBlank = ({ type, props }: NativeView) =>
  type.includes('TextInput') && !(props.text || props.value || props.defaultValue || props.placeholder);

function layersOf(views: NativeViews, screen: Screen): Layer[] {
  const apart: Layer[] = [];
  const whole = boxOf({ x: 0, y: 0, ...screen });

  function paint(view: NativeView, window: Box): Layer[] {
    const frame = views.frameOf(view);
    if (!frame || isUncertain(view)) return [];
    const box = boxOf(views.placeOf(view));
    const clips = view.type.includes('ScrollView') || view.props.overflow === 'hidden';
    const inner = clips ? common(window, box) : window;
    const layers: Layer[] = isOpaque(view)
      ? [{ kind: 'ground', name: view.type, box: common(window, box) }]
      : [];
    if (/ImageView|ExpoImage/.test(view.type))
      layers.push({ kind: 'picture', name: view.type, box: common(window, box) });
    if (frame.paragraph && !isBlank(view)) {
      const at = { x: box.left + frame.inset.left, y: box.top + frame.inset.top };
      const name = textOf(frame.paragraph);
      layers.push(
        ...inkOf(frame.paragraph, at).map(
          (ink): Layer => ({ kind: 'words', name, box: common(inner, ink), isCut: !isWithin(ink, inner) }),
        ),
      );
    }
    const children = sortBy(shownChildren(view), [({ props }) => Number(props.zIndex) || 0]);
    layers.push(...children.flatMap((child) => paint(child, isApart(child) ? whole : inner)));
    if (!isApart(view)) return layers;
    apart.push(...layers);
    return [];
  }

  const layers = views.roots.flatMap((root) => paint(root, whole));
  return [...layers, ...apart].filter(({ box }) => isThere(box));
}

/** Words that lie on other words, or run through a picture's edge. What a picture shows cannot be told. */
export function findOverlaps(views: NativeViews, screen: Screen): string[] {
  const layers = layersOf(views, screen);
  const faults = layers.flatMap((lower, index) => {
    if (lower.kind === 'ground') return [];
    const hiding: Box[] = [];
    return layers.slice(index + 1).flatMap((upper) => {
      const shared = common(lower.box, upper.box);
      if (!isThere(shared)) return [];
      if (upper.kind === 'ground') hiding.push(upper.box);
      if (upper.kind === 'ground' || hiding.some((ground) => isWithin(shared, ground))) return [];
      if (lower.kind === 'words' && upper.kind === 'words')
        return lower.name === upper.name ? [] : [`"${upper.name}" lies on "${lower.name}"`];
      const [words, picture] = lower.kind === 'words' ? [lower, upper] : [upper, lower];
      if (words.kind !== 'words' || isWithin(words.box, picture.box)) return [];
      return [`"${words.name}" runs through the edge of a picture`];
    });
  });
  return uniq(faults);
}

/** The texts of which a whole line can be read, as neither a bar nor the keyboard covers it. */
export function textsInSight(views: NativeViews, screen: Screen): string[] {
  const layers = layersOf(views, screen);
  const isCovered = ({ box }: Layer, index: number) =>
    box.bottom > views.keyboard.top ||
    layers.slice(index + 1).some((upper) => upper.kind === 'ground' && isThere(common(box, upper.box)));
  return layers
    .filter((layer, index) => layer.kind === 'words' && !layer.isCut && !isCovered(layer, index))
    .map(({ name }) => name);
}
