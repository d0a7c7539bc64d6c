/*
 * Pairs a small hook for the open state with a half sheet that is fully controlled from outside.
 * The caller keeps `isOpen` and `closeModal` from the hook and passes them in, so the sheet can't
 * close itself without the caller's state changing.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { ScrollView } from '@/platform/scroll/ScrollView';

export function useSwatchesModal() {
  const [isOpen, setOpen] = useState(false);
  return { isOpen, openModal: () => setOpen(true), closeModal: () => setOpen(false) };
}

interface Props {
  accessibilityLabel?: string;
  isOpen: boolean;
  closeModal: () => void;
  /** The option selectors. */
  children: ReactNode;
  /**
   * Rendered outside the scroll view, so it stays in place while the options scroll.
   */
  footer: ReactNode;
}

/** The option selectors and the footer bar once more, for a shopper who pressed the button without a choice. */
export function SwatchesModal({
  accessibilityLabel = string(keys.pdp.modalSelectSize),
  isOpen,
  closeModal,
  children,
  footer,
}: Props) {
  return (
    <HalfSheetModal accessibilityLabel={accessibilityLabel} isVisible={isOpen} onCloseModal={closeModal}>
      <ScrollView bounces={false} style={styles.options}>
        {children}
      </ScrollView>
      <View style={styles.footer}>{footer}</View>
    </HalfSheetModal>
  );
}

/**
 * `flexGrow: 0` stops the scroll view from taking spare height, which would part the footer from
 * short content.
 */
const styles = StyleSheet.create({
  options: { width: SCREEN_WIDTH, flexGrow: 0 },
  footer: { width: SCREEN_WIDTH },
});
