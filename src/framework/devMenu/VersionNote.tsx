import { Pressable, StyleSheet, Text } from 'react-native';
import { os } from '@/platform/device/device';
import { getNavigationConstants } from '@/platform/navigation/constants';
import { WindowNote } from '@/platform/navigation/WindowNote';
import { getRootInsets } from '@/platform/safeArea/safeArea';

const LINE_HEIGHT = 12;
const UPRIGHT_LENGTH = 124;

/**
 * The way into the developer menu, in the bottom right corner and clear of the app's controls: beside the home
 * indicator, or, where the system keeps that edge for itself, upright in the page's margin.
 */
export function VersionNote({ text, onPress }: { text: string; onPress: () => void }) {
  const isUpright = os === 'android' || getRootInsets().bottom < 2 * LINE_HEIGHT;
  const place = isUpright
    ? [styles.inMargin, { bottom: getNavigationConstants().bottomTabsHeight }]
    : styles.besideIndicator;

  return (
    <WindowNote>
      <Pressable role="button" aria-label="development menu" onPress={onPress} style={[styles.note, place]}>
        <Text allowFontScaling={false} style={[styles.text, isUpright && styles.upright]}>
          {isUpright ? text.replace('\n', ' ') : text}
        </Text>
      </Pressable>
    </WindowNote>
  );
}

const styles = StyleSheet.create({
  note: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.6)', borderRadius: 3 },
  besideIndicator: { right: 32, bottom: 4, paddingHorizontal: 5 },
  inMargin: {
    right: 0,
    width: LINE_HEIGHT,
    height: UPRIGHT_LENGTH,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  text: { color: 'white', fontSize: 9, lineHeight: LINE_HEIGHT, textAlign: 'center' },
  upright: { width: UPRIGHT_LENGTH, maxWidth: UPRIGHT_LENGTH, transform: [{ rotate: '-90deg' }] },
});
