/*
 * Shows a short sheet after a poll has been submitted, with a message that depends on the kind of
 * poll and on whether an earlier answer was updated. While `isOpen` holds, a timer runs towards
 * `closeModal`, which the backdrop calls as well. The owner of `isOpen` has to set it to false
 * there, since the sheet keeps no state of its own.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayHalfModal } from '@/components/HalfSheetModal/OverlayHalfModal';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/foundation/constants/layout';
import { AUTOCLOSE_POLL_SUBMIT_TIMEOUT } from '@/foundation/constants/timing';
import { useAutoClose } from '@/foundation/hooks/useAutoClose';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { isAndroid } from '@/foundation/utils/os';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { type Poll, PollTypes } from './usePolls';

/**
 * Each poll type that reaches the sheet needs an entry, because the lookup reads `first` or
 * `later` from it without a check.
 */
const MESSAGES = {
  [PollTypes.Poll]: { first: keys.polls.submittedPollMessage, later: keys.polls.updatedPollMessage },
  [PollTypes.FreeText]: { first: keys.polls.submittedTextMessage, later: keys.polls.updatedTextMessage },
};

/** Thanks the member, and leaves by itself. */
export function PollSubmitModal({ isOpen, updated, type, closeModal }: Poll['sheet']) {
  const message = string(MESSAGES[type][updated ? 'later' : 'first']);

  useAutoClose(isOpen, closeModal, AUTOCLOSE_POLL_SUBMIT_TIMEOUT);
  // Depends on `isOpen` alone, so the haptic plays once per opening and isn't repeated when the
  // message changes.
  useEffect(() => {
    if (isOpen) playHaptic('notificationSuccess');
  }, [isOpen]);

  return (
    <OverlayHalfModal
      withoutHeader
      closeOnBackdrop
      animationType="slide"
      accessibilityLabel={string(keys.order.submitted)}
      isVisible={isOpen}
      onCloseModal={closeModal}
      overlayStyle={styles.sheet}
    >
      <View style={styles.handle} />
      <AlertText style={styles.message}>{message}</AlertText>
    </OverlayHalfModal>
  );
}

/**
 * Sizes follow the screen: at a height of 800, the sheet is at least 120 high and the handle 4. A
 * longer message can make the sheet grow.
 */
const styles = StyleSheet.create({
  sheet: {
    minHeight: 0.15 * SCREEN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: isAndroid ? 15 : 0,
  },
  handle: {
    position: 'absolute',
    top: 0.012 * SCREEN_HEIGHT,
    width: 0.08 * SCREEN_WIDTH,
    height: 0.005 * SCREEN_HEIGHT,
    borderRadius: 4,
    backgroundColor: palette.separatorPrimary,
  },
  message: {
    marginHorizontal: 0.08 * SCREEN_WIDTH,
    marginVertical: 28,
    fontFamily,
    fontSize: textSize.label,
    lineHeight: 16,
    letterSpacing: 1,
    textAlign: 'center',
    color: palette.textPrimary,
  },
});
