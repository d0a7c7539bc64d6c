/*
 * Shows a half sheet with a confirm and a cancel button, and an error line above them after a
 * failure. It holds no state: `useConfirmation` supplies all its props as `sheet`, and presses go
 * back through the two callbacks.
 */
import { StyleSheet } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { ModalButtonContainer } from '@/components/HalfSheetModal/modalParts';
import { keys, string } from '@/foundation/i18n/i18n';

interface ConfirmCtaModalProps {
  isVisible: boolean;
  /**
   * Labels the confirm button and also names the sheet for a screen reader. The default applies
   * while this is undefined, as it is before the first `ask`.
   */
  confirmCtaText?: string;
  hasFailed?: boolean;
  onConfirmPromise: () => Promise<unknown>;
  /**
   * Called by the cancel button and by the sheet itself, so the owner gets the same call for both.
   */
  onCloseModal: () => void;
}

/** Asks before a saved address or card is changed. Closing it is up to its owner. */
export function ConfirmCtaModal({
  isVisible,
  confirmCtaText = string(keys.CTAButton.confirm),
  hasFailed,
  onConfirmPromise,
  onCloseModal,
}: ConfirmCtaModalProps) {
  return (
    <HalfSheetModal
      isVisible={isVisible}
      accessibilityLabel={confirmCtaText}
      mainContentStyles={styles.sheet}
      onCloseModal={onCloseModal}
    >
      <ModalButtonContainer>
        {hasFailed && <TextInputError errorsMessage={string(keys.errors.common)} />}
        <CTAButton
          text={confirmCtaText}
          enableDebounce
          enableLoading
          // Also drops a press that is still waiting out the debounce when the shopper cancels.
          disabled={!isVisible}
          handleOnPress={onConfirmPromise}
        />
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(keys.CTAButton.cancel)}
          handleOnPress={onCloseModal}
        />
      </ModalButtonContainer>
    </HalfSheetModal>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'stretch', paddingHorizontal: 20 },
});
