/*
 * Checks the theme's text styles, its window shares, and that its icon and colour tables are
 * complete and usable.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, processColor } from 'react-native';
import { keys } from '@/foundation/i18n/i18n';
import { BrandText } from './BrandText';
import { fontStyle } from './fontStyle';
import { qmAssetsAppIcons } from './images/appIcons';
import { lightMode } from './palette';
import { heightPercentage, widthPercentage } from './percentages';

it('lays a caller’s style over the brand font', () => {
  render(<BrandText style={{ color: 'red' }}>Sale</BrandText>);
  expect(screen.getByText('Sale')).toHaveStyle({ color: 'red', fontFamily: 'Brand Mono Regular' });
});

it('lets overrides replace and extend a text style', () => {
  expect(fontStyle('small', { color: 'red', textAlign: 'center' })).toMatchObject({
    fontSize: 11,
    color: 'red',
    textAlign: 'center',
  });
});

it('rounds shares of the window to physical pixels', () => {
  const { width, height, scale } = Dimensions.get('window');
  // The expected value is rounded in physical pixels and turned back into points: in a window 390
  // wide at scale 3, 13.65 becomes 41 pixels, or about 13.67.
  expect(widthPercentage('3.5%')).toBe(Math.round(width * 0.035 * scale) / scale);
  expect(heightPercentage(-50)).toBe(-height / 2);
});

it('has an image for every alternative app icon that the chooser names', () => {
  // The entry `current` is set aside because it is not matched to a picture. Pictures that the
  // chooser does not name are allowed.
  const { current: _, ...offered } = keys.changeAppIcon.iconNames;
  expect(Object.keys(qmAssetsAppIcons)).toEqual(expect.arrayContaining(Object.keys(offered)));
});

it('has only colours that can be drawn', () => {
  // `processColor` gives undefined for a colour it cannot parse. Empty entries are skipped.
  expect(
    Object.values(lightMode).filter((color) => color !== '' && processColor(color) === undefined),
  ).toEqual([]);
});
