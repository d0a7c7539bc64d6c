/*
 * Shows an alert with the picture of the chosen icon over a dimmed screen. It keeps no state: the
 * caller opens it by passing an icon. The button, a touch beside the panel and the system's
 * request to close lead to the same `closeNotification`.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Modal } from '@/platform/modal/Modal';
import type { AppIcon } from './appIconsSet';

/**
 * Takes just the keys; the texts are looked up when the alert is drawn.
 */
const { title, description, ok } = keys.changeAppIcon.alert;

interface Props {
  /** The notification is open while there is one. */
  selectedAppIcon?: AppIcon;
  /**
   * Has to clear `selectedAppIcon`, since nothing in here closes the alert by itself.
   */
  closeNotification: () => void;
}

export function ChangeAppIconNotification({ selectedAppIcon, closeNotification }: Props) {
  // Without an icon the modal is not mounted at all, and the code below can rely on `imageSource`.
  if (!selectedAppIcon) return null;
  // The first view inside the backdrop fills it and closes the alert when a touch is released. It
  // comes before the panel and is not its parent, so the panel lies on top and a touch on the
  // message does not close anything.
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      aria-label={string(title)}
      onRequestClose={closeNotification}
    >
      <View style={styles.backdrop}>
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={closeNotification}
        />
        <View role="alert" style={styles.panel}>
          <View style={styles.message}>
            <Image source={selectedAppIcon.imageSource} style={styles.icon} />
            <View style={styles.texts}>
              <Text style={[styles.text, styles.title]}>{string(title)}</Text>
              <Text style={styles.text}>{string(description)}</Text>
            </View>
          </View>
          <Pressable role="button" onPress={closeNotification} style={styles.button}>
            <Text style={styles.buttonText}>{string(ok)}</Text>
          </Pressable>
        </View>
      </View>
    </Modal>
  );
}

/**
 * Of the panel's 270, the padding takes 36, the icon 48 and the gap 14. That leaves 172 for the
 * texts, which wrap there because of `flex: 1`.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.transparentBlack,
  },
  panel: { width: 270, borderRadius: 20, backgroundColor: '#d3d2d0' },
  message: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 18 },
  icon: { width: 48, height: 48, borderRadius: 6 },
  texts: { flex: 1, gap: 4 },
  text: { fontSize: textSize.label, lineHeight: 16, color: palette.preferredText },
  title: { fontSize: textSize.base, lineHeight: 18, fontWeight: '600' },
  button: {
    minHeight: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: palette.separatorSecondary,
  },
  buttonText: { fontSize: textSize.name, color: '#007AFF' },
});
