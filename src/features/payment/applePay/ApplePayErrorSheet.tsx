/*
 * Shows the text of an Apple Pay attempt that ended without an order, taken from the flow's
 * `error`. Closing the sheet calls `hideError`, which clears that state and so hides the sheet.
 */
import { StyleSheet } from 'react-native';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { ModalBody, ModalTitle } from '@/components/HalfSheetModal/modalParts';
import { useKept } from '@/foundation/hooks/useKept';
import { keys, string } from '@/foundation/i18n/i18n';
import type { ApplePayFlow } from './useApplePay';

/**
 * Visibility depends on `undefined`, not on empty text. `useKept` is a hook and runs on each
 * render of this component, also while the sheet is hidden.
 */
export const ApplePayErrorSheet = ({ applePay }: { applePay: ApplePayFlow }) => (
  <HalfSheetModal
    isVisible={applePay.error !== undefined}
    accessibilityLabel={string(keys.errors.error)}
    mainContentStyles={styles.sheet}
    onCloseModal={applePay.hideError}
  >
    <ModalTitle>{string(keys.errors.error)}</ModalTitle>
    {/* It stays while the sheet slides away. */}
    <ModalBody>{useKept(applePay.error)}</ModalBody>
  </HalfSheetModal>
);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 20 },
});
