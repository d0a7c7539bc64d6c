/*
 * Shows a message in a sheet that slides in and can be closed by a press beside it. It keeps no
 * state of its own: the caller decides through `showModal` and has to turn that off in
 * `onCloseModal`.
 */
import { StyleSheet } from 'react-native';
import { OverlayHalfModal } from '@/components/HalfSheetModal/OverlayHalfModal';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

interface Props {
  showModal: boolean;
  message: string;
  onCloseModal: () => void;
  /** The message has left the screen. */
  onModalHide?: () => void;
}

/**
 * The two callbacks pass through in `props`. They are spread first, so the fixed settings after
 * them cannot be overridden.
 */
export function NotifySuccessModal({ showModal, message, ...props }: Props) {
  return (
    <OverlayHalfModal
      {...props}
      isVisible={showModal}
      accessibilityLabel={message}
      withoutHeader
      closeOnBackdrop
      animationType="slide"
      overlayStyle={styles.sheet}
    >
      <AlertText style={styles.message}>{message}</AlertText>
    </OverlayHalfModal>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: 150, alignItems: 'center', justifyContent: 'center' },
  message: {
    maxWidth: 250,
    fontFamily: fontText,
    fontSize: textSize.lead,
    lineHeight: 22,
    textAlign: 'center',
    color: palette.textPrimary,
  },
});
