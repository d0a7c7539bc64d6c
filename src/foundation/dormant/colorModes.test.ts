/*
 * Checks that React Native can parse the colours of three colour modes.
 */
import { processColor } from 'react-native';
import { darkMode, darkModeHighContrast, lightModeHighContrast } from './colorModes';

it.each(Object.entries({ lightModeHighContrast, darkMode, darkModeHighContrast }))(
  '%s holds only colours that can be drawn',
  (_, mode) => {
    // `processColor` answers undefined for text it can't parse; empty entries are let through.
    expect(Object.values(mode).filter((color) => color !== '' && processColor(color) === undefined)).toEqual(
      [],
    );
  },
);
