/*
 * Wraps choices in a titled half-sheet that scrolls. Whether it is open is up to the caller, which
 * passes the flag and the function that clears it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { ScrollView } from '@/platform/scroll/ScrollView';

/**
 * Exported because the option grid works out its cell widths from this inset; a padding set
 * separately would break its columns.
 */
export const SHEET_INSET = 20;

export interface SheetState {
  isOpen: boolean;
  closeModal: () => void;
}

/** A half-sheet of choices under a title. Its children are made anew for each opening. */
export function ChoiceSheet({
  title,
  isOpen,
  closeModal,
  children,
}: SheetState & { title: string; children: ReactNode }) {
  return (
    <HalfSheetModal accessibilityLabel={title} isVisible={isOpen} onCloseModal={closeModal}>
      <Text role="heading" style={[homeStyles.heading, homeStyles.centered]}>
        {title}
      </Text>
      <ScrollView bounces={false} style={styles.frame} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </HalfSheetModal>
  );
}

/**
 * Without growth the scroll area stays as tall as its content, so a short list makes no tall
 * sheet.
 */
const styles = StyleSheet.create({
  frame: { width: SCREEN_WIDTH, flexGrow: 0 },
  content: { paddingTop: 24, paddingHorizontal: SHEET_INSET },
});
