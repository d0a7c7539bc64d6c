/*
 * Checks how the theme merges text styles and turns percentages of the window into lengths.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { BrandText } from './BrandText';
import { fontStyle } from './fontStyle';
import { heightPercentage, widthPercentage } from './percentages';

it('lays a caller’s style over the brand font', () => {
  render(<BrandText style={{ color: 'red' }}>Sale</BrandText>);
  expect(screen.getByText('Sale')).toHaveStyle({ color: 'red', fontFamily: 'Brand Mono Regular' });
});

// The size of 11 is the style's own: it must survive when only color and alignment are overridden.
it('lets overrides replace and extend a text style', () => {
  expect(fontStyle('small', { color: 'red', textAlign: 'center' })).toMatchObject({
    fontSize: 11,
    color: 'red',
    textAlign: 'center',
  });
});

// On a window 750 wide at scale 2, 3.5% is 26.25, or 52.5 pixels; that rounds to 53 pixels and
// gives 26.5. A bare number is a percentage too, and may be negative.
it('rounds shares of the window to physical pixels', () => {
  const { width, height, scale } = Dimensions.get('window');
  expect(widthPercentage('3.5%')).toBe(Math.round(width * 0.035 * scale) / scale);
  expect(heightPercentage(-50)).toBe(-height / 2);
});
