/*
 * Draws the editorial loading placeholder in the palette's secondary and hover system backgrounds,
 * and nothing while the hook says it is under the splash.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useIsUnderSplash } from '@/components/SplashLottie/UnderSplash';
import { palette } from '@/foundation/theme/palette';
import { EngagementCompGhost } from './EngagementCompGhost';

export const DiscoverGhost = ({ style }: { style?: StyleProp<ViewStyle> }) =>
  useIsUnderSplash() ? null : (
    <EngagementCompGhost
      backgroundColor={palette.systemBackgroundSecondary}
      foregroundColor={palette.systemBackgroundHover}
      style={style}
    />
  );
