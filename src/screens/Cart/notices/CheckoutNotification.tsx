/*
 * Lays a panel with a message and one button over the bag for as long as a flag in the store is
 * set. The button, a touch on the veil and the system's own request to close, such as Android's
 * back button, all go through close. Visibility is not kept here, so the panel goes only when the
 * flag has been cleared.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Modal } from '@/platform/modal/Modal';
import { forgetCheck } from '@/state/cart/checkBag';
import { setShowCheckoutNotication } from '@/state/global/setters';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getShowCheckoutNotification } from '@/state/selectors/global';
import { OutlinedButton } from './OutlinedButton';

/**
 * Only the keys are taken out here. The texts are looked up when the panel is drawn.
 */
const { message, ctaText } = keys.cart.checkoutNotification;

/** Says why checkout came back to the bag. Closing it has the bag checked again. */
export const CheckoutNotification = memo(function CheckoutNotification() {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(getShowCheckoutNotification);
  const topBarHeight = useTopBarHeight();

  // Both steps are needed: the first has the bag checked again, the second hides the panel.
  const close = () => {
    forgetCheck(dispatch);
    setShowCheckoutNotication(dispatch, false);
  };

  // The veil is a plain View that claims the touch, so letting go of it counts as a press. It is
  // hidden from screen readers, for whom the button does the same.
  return (
    <Modal
      transparent
      animationType="fade"
      visible={isShown}
      aria-label={string(ctaText)}
      onRequestClose={close}
    >
      <View
        aria-hidden
        onStartShouldSetResponder={() => true}
        onResponderRelease={close}
        style={styles.veil}
      />
      <View style={[styles.panel, { marginTop: topBarHeight }]}>
        <AlertText style={styles.message}>{string(message)}</AlertText>
        <OutlinedButton text={string(ctaText)} onPress={close} />
      </View>
    </Modal>
  );
});

const styles = StyleSheet.create({
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  panel: { alignItems: 'center', gap: 20, padding: 30, backgroundColor: palette.systemBackgroundSecondary },
  message: fontStyle('small', { fontSize: textSize.body, lineHeight: 19, textAlign: 'center' }),
});
