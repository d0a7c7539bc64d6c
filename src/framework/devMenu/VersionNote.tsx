import { Pressable, StyleSheet, Text } from 'react-native';
import { os } from '@/platform/device/device';
import { TAB_ROW_HEIGHT } from '@/platform/navigation/constants';
import { WindowNote } from '@/platform/navigation/WindowNote';
import { getRootInsets } from '@/platform/safeArea/safeArea';

const INDICATOR_AREA = 24;

/**
 * The way into the developer menu, in the bottom right corner and clear of every page: beside the home indicator,
 * or, where the tabs reach down to that edge, upright beside the last tab's icon.
 */
export function VersionNote({ text, onPress }: { text: string; onPress: () => void }) {
  const isUpright = os === 'android' || getRootInsets().bottom < INDICATOR_AREA;
  return (
    <WindowNote>
      <Pressable
        role="button"
        aria-label="development menu"
        onPress={onPress}
        style={[styles.note, isUpright ? styles.besideIcon : [styles.besideIndicator, styles.ground]]}
      >
        <Text allowFontScaling={false} style={[styles.text, isUpright && styles.upright]}>
          <Text style={isUpright && styles.ground}>{text}</Text>
        </Text>
      </Pressable>
    </WindowNote>
  );
}

const styles = StyleSheet.create({
  note: { position: 'absolute', borderRadius: 3 },
  ground: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  besideIndicator: { right: 32, bottom: 4, paddingHorizontal: 5 },
  besideIcon: {
    right: 0,
    bottom: 0,
    width: 20,
    height: TAB_ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  text: { color: 'white', fontSize: 9, lineHeight: 12, textAlign: 'center' },
  // Dark behind the letters alone, and the shorter line low, as the tab's badge reaches into the corner above it.
  upright: {
    textAlign: 'left',
    width: TAB_ROW_HEIGHT,
    fontSize: 7,
    // No higher than the letters' ground, which would else fall into two strips.
    lineHeight: 7,
    transform: [{ rotate: '-90deg' }],
  },
});
