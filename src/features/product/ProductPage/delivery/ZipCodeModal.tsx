import { StyleSheet } from 'react-native';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { ModalBody, ModalTitle } from '@/components/HalfSheetModal/modalParts';
import { keys, string } from '@/foundation/i18n/i18n';
import { ZipCodeForm, type ZipCodeFormProps } from './ZipCodeForm';

interface Props extends ZipCodeFormProps {
  showModal: boolean;
  handleCloseModal: () => void;
}

/** The sheet's content lives only while it is shown, so each opening starts the form afresh. */
export function ZipCodeModal({ showModal, handleCloseModal, ...form }: Props) {
  const title = string(keys.sddNdd.zipCodeModal.title);

  return (
    <HalfSheetModal
      isVisible={showModal}
      accessibilityLabel={title}
      onCloseModal={handleCloseModal}
      mainContentStyles={styles.sheet}
    >
      <ModalTitle>{title}</ModalTitle>
      <ModalBody style={styles.subtitle}>{string(keys.sddNdd.zipCodeModal.subtitle)}</ModalBody>
      <ZipCodeForm {...form} />
    </HalfSheetModal>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'stretch', paddingHorizontal: 20 },
  subtitle: { marginBottom: 0 },
});
