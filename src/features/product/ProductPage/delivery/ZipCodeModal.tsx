/*
 * Wraps `ZipCodeForm` in a half sheet with a title and a subtitle, and leaves the open state to
 * the caller.
 */
import { StyleSheet } from 'react-native';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { ModalBody, ModalTitle } from '@/components/HalfSheetModal/modalParts';
import { keys, string } from '@/foundation/i18n/i18n';
import { ZipCodeForm, type ZipCodeFormProps } from './ZipCodeForm';

const texts = keys.sddNdd.zipCodeModal;

interface Props extends ZipCodeFormProps {
  showModal: boolean;
  /**
   * Called when the sheet is dismissed. A successful submit does not call it from here, so
   * `handleSubmitZipCode` must close the sheet itself.
   */
  handleCloseModal: () => void;
}

/** Lives only while the sheet is shown, so each opening starts the form afresh, and the first loads its rules. */
const Content = (form: ZipCodeFormProps) => (
  <>
    <ModalTitle>{string(texts.title)}</ModalTitle>
    <ModalBody style={styles.subtitle}>{string(texts.subtitle)}</ModalBody>
    <ZipCodeForm {...form} />
  </>
);

/**
 * The props left in `form` go through unchanged, so a new prop of `ZipCodeForm` needs no change
 * here.
 */
export const ZipCodeModal = ({ showModal, handleCloseModal, ...form }: Props) => (
  <HalfSheetModal
    isVisible={showModal}
    accessibilityLabel={string(texts.title)}
    onCloseModal={handleCloseModal}
    mainContentStyles={styles.sheet}
  >
    <Content {...form} />
  </HalfSheetModal>
);

const styles = StyleSheet.create({
  sheet: { alignItems: 'stretch', paddingHorizontal: 20 },
  subtitle: { marginBottom: 0 },
});
