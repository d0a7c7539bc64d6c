/*
 * Shows an error in a half sheet, with a phone number that can be pressed to call. The caller
 * decides when it is visible and is told through onClose when it should go.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { linking } from '@/platform/linking/linking';
import { HalfSheetModal } from '@/src/components/HalfSheetModal/HalfSheetModal';
import { ModalBody, ModalTitle } from '@/src/components/HalfSheetModal/modalParts';

export function LoadErrorSheet({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const title = string(keys.checkoutErrorModal.title);
  // The number comes from the translated texts. The same string is shown and put behind "tel:", so
  // it has to suit both.
  const phone = string(keys.contactUsComponent.btnPhone);

  // If the number cannot be opened, the failure is only logged and the sheet stays, with the
  // number still there to read.
  return (
    <HalfSheetModal isVisible={isVisible} accessibilityLabel={title} onCloseModal={onClose}>
      <ModalTitle>{title}</ModalTitle>
      <View style={styles.contact}>
        <ModalBody>{string(keys.checkoutErrorModal.subTitle)}</ModalBody>
        <Pressable role="link" onPress={() => linking.openURL(`tel:${phone}`).catch(logError)}>
          <ModalBody style={styles.phone}>{phone}</ModalBody>
        </Pressable>
      </View>
    </HalfSheetModal>
  );
}

const styles = StyleSheet.create({
  contact: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  phone: { textDecorationLine: 'underline' },
});
