/*
 * Draws the payment sheet on a phone, at the bottom of a navigation overlay with a dimmed
 * backdrop. The promise spans the sheet's whole life: it settles after the phase has become
 * "closed" and the overlay has been dismissed, which is what the request's `onDismiss` waits for.
 */
import { StyleSheet, View } from 'react-native';
import { Navigation } from '@/platform/navigation/Navigation';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { systemLook } from '@/platform/simulator/systemLook';
import { PaymentSheet } from './PaymentSheet';
import type { PresentSheet, SheetSession } from './types';
import { whenClosed } from './whenClosed';

const OVERLAY = 'SandboxPaymentSheet';

const Overlay = ({ session }: { session: SheetSession }) => (
  <View aria-modal style={styles.backdrop}>
    <View style={[styles.sheet, { paddingBottom: getRootInsets().bottom }]}>
      <PaymentSheet session={session} />
    </View>
  </View>
);

/** Shows the sheet as an overlay, which like the system's lies over any modal. */
export const presentSheet: PresentSheet = async (session) => {
  // Subscribed before the overlay is up: `whenClosed` reacts to changes alone, so a close during
  // `showOverlay` would otherwise be missed and the sheet would stay.
  const closed = whenClosed(session);
  Navigation.registerComponent(OVERLAY, () => Overlay);
  await Navigation.showOverlay({ component: { id: OVERLAY, name: OVERLAY, passProps: { session } } });
  await closed;
  await Navigation.dismissOverlay(OVERLAY);
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  sheet: {
    borderTopLeftRadius: systemLook.radius,
    borderTopRightRadius: systemLook.radius,
    backgroundColor: systemLook.surface,
  },
});
