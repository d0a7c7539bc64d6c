import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '@/components/Loading/Spinner';
import { palette } from '@/foundation/theme/palette';

/** Lies over its parent with a small spinner, and takes the touches meant for it. */
export function BusyVeil({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.veil, style]}>
      <Spinner style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.transparentWhite,
  },
  // What lies under it can be words.
  spinner: {
    width: 44,
    height: 28,
    borderRadius: 14,
    backgroundColor: palette.systemBackgroundPrimary,
  },
});
