/*
 * Holds the kit's design constants in layers: raw grays feed the named colours, and those feed the
 * palette's roles and the border. Changing a gray therefore reaches every role built on it. Most
 * font sizes come from the app's shared text sizes, while line heights are fixed here.
 */
import { StyleSheet } from 'react-native';
import { textSize } from '@/foundation/theme/textSize';

export const grays = {
  one: '#f5f5f5',
  two: '#e9e9e9',
  three: '#dedede',
  four: '#cecece',
  five: '#adadad',
  six: '#6c6c6c',
  seven: '#494949',
  eight: '#343434',
  nine: '#212121',
};

export const color = {
  black: '#000000',
  lightGray: grays.three,
  gray: grays.six,
  darkGray: grays.eight,
  green: '#227d74',
  yellow: '#dab10e',
  white: '#ffffff',
  red: '#d0021b',
};

/** The kit's colour roles. They know nothing of the brands. */
export const palette = {
  primary: color.green,
  secondary: color.darkGray,
  accent: color.yellow,
  error: color.red,
  background: color.white,
  surface: grays.one,
  onPrimary: color.white,
  onSecondary: color.white,
  onAccent: color.white,
  onError: color.white,
  onBackground: color.black,
  onSurface: color.black,
};

export type Palette = typeof palette;

export const padding = { base: 10, wide: 15, narrow: 5 };

/**
 * hairlineWidth is the thinnest line the device draws well, so it differs with pixel density.
 */
export const border = { color: color.lightGray, width: StyleSheet.hairlineWidth, radius: 3 };

/**
 * A changed shared text size does not move the line height beside it, so check the two together.
 */
export const types = StyleSheet.create({
  title1: { fontSize: 44, lineHeight: 56 },
  title2: { fontSize: 32, lineHeight: 36 },
  title3: { fontSize: textSize.pageTitle, lineHeight: 28 },
  large: { fontSize: 19, lineHeight: 24 },
  regular: { fontSize: textSize.name, lineHeight: 22 },
  small: { fontSize: textSize.base, lineHeight: 18 },
  caption: { fontSize: textSize.label, lineHeight: 16 },
  micro: { fontSize: textSize.fine, lineHeight: 12 },
});

export const weights = StyleSheet.create({
  light: { fontWeight: '300' },
  regular: { fontWeight: '400' },
  medium: { fontWeight: '500' },
});
