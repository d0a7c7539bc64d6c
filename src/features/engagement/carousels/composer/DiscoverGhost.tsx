import type { StyleProp, ViewStyle } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import { EngagementCompGhost } from './EngagementCompGhost';

export const DiscoverGhost = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <EngagementCompGhost
    backgroundColor={palette.systemBackgroundSecondary}
    foregroundColor={palette.systemBackgroundHover}
    style={style}
  />
);
