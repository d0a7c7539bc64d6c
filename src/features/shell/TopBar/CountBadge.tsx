import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';

/** The number of items over a bag icon; nothing for an empty bag. */
export function CountBadge({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) {
  if (count <= 0) return null;
  return (
    <View style={[styles.badge, style]}>
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    backgroundColor: palette.bordersPrimary,
  },
  count: {
    fontFamily: fontText,
    fontSize: 10,
    lineHeight: 16,
    letterSpacing: 0.25,
    color: palette.textButtonLabelPrimary,
  },
});
