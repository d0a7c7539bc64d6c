/*
 * Splits a flattened style by field name, so that nested views can share one style without
 * applying a field twice. `split` does the work with one of two patterns, and the sandwich version
 * applies both in turn. `extractFont` stands apart and keeps its results in a module-wide map.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/**
 * Matches any part of a name, with case: `margin` covers `marginTop`, while `minHeight` does not
 * match `height` and stays inside.
 */
const HOST_FIELD =
  /flex$|flexShrink|flexGrow|Self|margin|position|top|left|right|bottom|height|maxHeight|width|maxWidth/;
/**
 * `flex.` needs a further character, so `flexDirection` matches and plain `flex` does not.
 */
const CONTAINER_FIELD = /display|Content|Items|flex./;
const SYSTEM_FONTS = '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';

export function conditionalStyle<Style>(condition: unknown, style: Style, otherwise?: Style | null) {
  return condition ? style : (otherwise ?? {});
}

function split(style: StyleProp<ViewStyle>, pattern: RegExp): [matching: ViewStyle, rest: ViewStyle] {
  const fields = Object.entries(StyleSheet.flatten(style) ?? {});
  return [
    Object.fromEntries(fields.filter(([name]) => pattern.test(name))),
    Object.fromEntries(fields.filter(([name]) => !pattern.test(name))),
  ];
}

/** Parts what places and sizes an outer view from what belongs to the view that fills it. */
export function extractHostStyles(style: StyleProp<ViewStyle>): [host: ViewStyle, inner: ViewStyle] {
  const [host, inner] = split(style, HOST_FIELD);
  // The host now has the size, so the inner view must fill it.
  if ('height' in host) inner.height = '100%';
  if ('width' in host) inner.width = '100%';
  return [host, inner];
}

/** Parts what lays out children from the rest. */
export const extractContainerStyles = (style: StyleProp<ViewStyle>) => split(style, CONTAINER_FIELD);

export function extractSandwichedStyles(
  style: StyleProp<ViewStyle>,
): [host: ViewStyle, middle: ViewStyle, container: ViewStyle] {
  // The host goes first, because `flexGrow` and `flexShrink` match both patterns and belong
  // outside.
  const [host, inner] = extractHostStyles(style);
  const [container, middle] = extractContainerStyles(inner);
  return [host, middle, container];
}

/**
 * Keyed by identity: an equal but new style object is worked out again.
 */
const fonts = new Map<StyleProp<TextStyle>, string>();

/** The style as a CSS font shorthand, wide enough to allow for its letter spacing. */
export function extractFont(style: StyleProp<TextStyle>): string {
  const known = fonts.get(style);
  if (known) return known;

  const {
    fontWeight = '400',
    fontSize = 16,
    letterSpacing = 0,
    lineHeight = 1.2 * fontSize,
    fontFamily = SYSTEM_FONTS,
  } = StyleSheet.flatten(style) ?? {};
  const font = `${fontWeight} ${fontSize + 4 * letterSpacing}px/${lineHeight}px ${fontFamily}`;
  fonts.set(style, font);
  return font;
}
