/*
 * Shows a half sheet with the checkout error's title, its text and a phone number that starts a
 * call. The owner keeps the visibility: `isVisible` comes in, `onClose` goes out, and nothing is
 * stored here.
 */
import { StyleSheet } from 'react-native';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { ModalBody, ModalTitle } from '@/components/HalfSheetModal/modalParts';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { phoneLink } from '@/foundation/links/phoneLink';
import { textSize } from '@/foundation/theme/textSize';
import { linking } from '@/platform/linking/linking';

/** Says that something went wrong with the bag or the checkout, and whom to call. */
export function ContactUsErrorSheet({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const title = string(keys.checkoutErrorModal.title);
  // The translated text is used twice, as the words of the link and as the input of `phoneLink`,
  // so each translation has to contain the number itself.
  const phone = string(keys.contactUsComponent.btnPhone);

  return (
    <HalfSheetModal isVisible={isVisible} accessibilityLabel={title} onCloseModal={onClose}>
      <ModalTitle>{title}</ModalTitle>
      <ModalBody style={styles.body}>
        {string(keys.checkoutErrorModal.subTitle)}{' '}
        <InlineLink onPress={() => linking.openURL(phoneLink(phone)).catch(logError)}>{phone}</InlineLink>
      </ModalBody>
    </HalfSheetModal>
  );
}

const styles = StyleSheet.create({
  body: { fontSize: textSize.body, lineHeight: 20 },
});
