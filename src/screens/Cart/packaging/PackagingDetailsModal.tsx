/*
 * Explains the reduced packaging in a half sheet: a title, the lines in a fixed order, and a
 * footer set a little apart.
 */
import { StyleSheet } from 'react-native';
import { HalfSheetModal, type HalfSheetModalProps } from '@/components/HalfSheetModal/HalfSheetModal';
import { ModalBody, ModalTitle } from '@/components/HalfSheetModal/modalParts';
import { keys, string } from '@/foundation/i18n/i18n';

const texts = keys.cart.packagingDetailsText;
/**
 * Shown in this order. Each text key also serves as the React key, so none may appear twice.
 */
const LINES = [
  texts.description,
  texts.pointText1,
  texts.pointText2,
  texts.pointText3,
  texts.pointText4,
  texts.lastText,
];

/**
 * The caller's props are spread last, so a label or style given there replaces the one set here.
 */
export function PackagingDetailsModal(sheet: Omit<HalfSheetModalProps, 'children'>) {
  const title = string(texts.headingText);

  return (
    <HalfSheetModal accessibilityLabel={title} mainContentStyles={styles.sheet} {...sheet}>
      <ModalTitle>{title}</ModalTitle>
      {LINES.map((key) => (
        <ModalBody key={key} style={styles.line}>
          {string(key)}
        </ModalBody>
      ))}
      <ModalBody style={[styles.line, styles.footer]}>{string(texts.footerText)}</ModalBody>
    </HalfSheetModal>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 30 },
  line: { marginBottom: 0, lineHeight: 18 },
  footer: { marginTop: 10 },
});
