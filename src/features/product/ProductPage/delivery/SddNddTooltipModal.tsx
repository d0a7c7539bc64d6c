/*
 * Shows a half sheet with a title and a short text, chosen by `isNDD` unless the caller passes its
 * own.
 */
import { StyleSheet } from 'react-native';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { ModalBody, ModalTitle } from '@/components/HalfSheetModal/modalParts';
import { keys, string } from '@/foundation/i18n/i18n';
import { textSize } from '@/foundation/theme/textSize';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { getDeliveryTitle } from './deliveryVerdict';

interface Props {
  showModal: boolean;
  onCloseModal: () => void;
  /**
   * Left out, it selects the same-day text.
   */
  isNDD?: boolean;
  /**
   * The title and the subtitle are replaced independently of each other.
   */
  customTitle?: string;
  customSubtitle?: string;
}

/** Explains same-day or next-day delivery. */
export function SddNddTooltipModal({ showModal, onCloseModal, isNDD, customTitle, customSubtitle }: Props) {
  // `??` falls back on null or undefined alone, so an empty custom title is kept. The sheet's
  // accessibility label takes this string as it is, while the visible title is capitalized.
  const title = customTitle ?? getDeliveryTitle(isNDD);

  return (
    <HalfSheetModal isVisible={showModal} accessibilityLabel={title} onCloseModal={onCloseModal}>
      <ModalTitle style={styles.title}>{capitalizeWords(title)}</ModalTitle>
      <ModalBody style={styles.body}>
        {customSubtitle ?? string(isNDD ? keys.sddNdd.tooltip.ndd : keys.sddNdd.tooltip.sdd)}
      </ModalBody>
    </HalfSheetModal>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: textSize.heading },
  body: { minHeight: 110, paddingHorizontal: 30, lineHeight: 20 },
});
