/*
 * Wraps the list of saved cards in a full-screen modal with a header, and turns the two ways out
 * of it into the outcome of a promise. The button of the list resolves with the selected card, and
 * the back button rejects, so a caller has to handle both.
 */
import { StyleSheet } from 'react-native';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import { HeaderComponent } from '@/features/shell/TopBar/HeaderComponent';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import { SavedPayments } from './SavedPayments';

interface Props {
  savedPayments: SavedPaymentMethod[];
}

interface Result {
  /**
   * Absent when the list had no usable card; leaving by the back button rejects instead.
   */
  savedPayment?: SavedPaymentMethod;
}

/**
 * Read once, when the module loads, for both the header and the accessibility label.
 */
const title = string(keys.checkout.savedPayments);

function SavedPaymentsPage({ savedPayments, resolve, reject }: Props & ModalProps<Result>) {
  return (
    <SafeAreaView style={styles.page}>
      <HeaderComponent title={title} hideRightActions showBottomBorder backButtonHandler={() => reject()} />
      <SavedPayments
        savedPayments={savedPayments}
        onUseSavedPayment={(savedPayment) => resolve({ savedPayment })}
      />
    </SafeAreaView>
  );
}

export const SavedPaymentsModal = makeModal<Result, Props>(SavedPaymentsPage, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: title,
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
});
