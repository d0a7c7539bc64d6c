/*
 * Draws a card across the width of the screen, just above the bottom bar, with a greeting, the
 * message and a link to the chat. The text is settled once and used for both the eye and the
 * screen reader. The link and the close button both dismiss the notification, and the link then
 * opens the current chat.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { displayCurrentGladlyChat } from '@/analytics/liveChat/gladly';
import { dismissGladlyNotification } from '@/analytics/liveChat/gladlyNotifications';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { useAnnouncement } from '@/foundation/hooks/useAnnouncement';
import { useBottomBarHeight } from '@/foundation/hooks/useBottomBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontMono } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';

/**
 * These are keys, not texts; string() looks them up when the card is drawn.
 */
const { greeting, body, cta } = keys.gladlyNotification;

/**
 * Opening the chat does not stand in for closing the card, so both calls are made here, the
 * dismissal first.
 */
function openMessage() {
  dismissGladlyNotification();
  displayCurrentGladlyChat();
}

/** The card above the tabs that tells of a new chat message. */
export function GladlyNotification({ message }: { message?: string }) {
  // The card is placed absolutely, so it has to clear the bar by itself: a bar of 84 puts its
  // lower edge at 86.
  const bottom = useBottomBarHeight(true) + 2;
  // An empty message falls back to the standard text just as a missing one does.
  const text = message || string(body);
  // The announcement carries the whole text, while the card cuts it off after four lines.
  useAnnouncement(`${string(greeting)} ${text}`);

  return (
    <View role="alert" aria-live="polite" style={[styles.card, { bottom }]}>
      <View style={styles.iconColumn}>
        <Image source={assetsImages.chat} resizeMode="contain" style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.label}>{string(greeting)}</Text>
        <Text numberOfLines={4} style={styles.message}>
          {text}
        </Text>
        <Pressable role="button" hitSlop={HIT_SLOP} onPress={openMessage}>
          <Text style={[styles.label, styles.link]}>{string(cta)}</Text>
        </Pressable>
      </View>
      <View style={styles.closeColumn}>
        <CloseIconButton
          size={13}
          label={string(keys.accessibilityLabels.closeNotification)}
          style={styles.close}
          onPress={dismissGladlyNotification}
        />
      </View>
    </View>
  );
}

/**
 * The three columns share the width as 1, 4 and 1, so a screen 390 wide gives 65, 260 and 65. The
 * height is only a minimum, and longer messages make the card grow.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    minHeight: 117,
    flexDirection: 'row',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: palette.systemBackgroundPrimary,
    boxShadow: '0 -4px 10px rgba(0, 0, 0, 0.14)',
  },
  iconColumn: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
  texts: { flex: 4, alignItems: 'flex-start', justifyContent: 'center', gap: 8, paddingVertical: 20 },
  label: fontStyle('small', { fontFamily: fontMono, letterSpacing: 1 }),
  message: fontStyle('base', { fontWeight: '400', lineHeight: 20, letterSpacing: 0.2 }),
  link: { textDecorationLine: 'underline' },
  closeColumn: { flex: 1, alignItems: 'flex-end' },
  close: { width: 48, height: 48 },
});
