/**
 * @os android
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { device } from '@/platform/device/device';
import { LimitedText } from './LimitedText';

const HEADLINE = { fontSize: 32, lineHeight: 38, letterSpacing: 2 };
/**
 * At twice the size its line comes to 16 * 1.3 / 2 = 10.4, which is under `SMALL_LINE` and so is
 * set on API level 34 too.
 */
const BADGE = { fontSize: 10, lineHeight: 16, letterSpacing: 2 };

afterEach(() => jest.restoreAllMocks());

// The headline's 38 * 1.3 / 2 = 24.7 is above `SMALL_LINE`, so only level 33 gets it. In the last
// row the scale equals the limit, and the style stays as it is.
test.each([
  // Android 13 doubles every size, and Android 14 makes 38 only 45.
  [33, 2, HEADLINE, 24.7],
  [34, 2, HEADLINE, 38],
  [33, 2, BADGE, 10.4],
  [34, 2, BADGE, 10.4],
  [33, 1.3, HEADLINE, 38],
])(
  'on API level %i, with text at %f, lines and spaces grow no more than their letters',
  (apiLevel, fontScale, style, lineHeight) => {
    jest.replaceProperty(device, 'apiLevel', apiLevel);
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 2, fontScale });
    render(
      <LimitedText maxFontSizeMultiplier={1.3} style={style}>
        Two
      </LimitedText>,
    );
    expect(screen.getByText('Two')).toHaveStyle({
      lineHeight,
      letterSpacing: 2 * Math.min(1, 1.3 / fontScale),
    });
  },
);
