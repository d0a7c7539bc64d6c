/*
 * Lays content beneath a titled top bar, within the safe area and on a background that fills the
 * space. It keeps no state: the bar's close button calls `onClose`, and the caller decides when
 * the frame goes.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import { CustomModalTopBar } from '@/src/components/FullScreenModal/CustomModalTopBar';

interface PlainModalFrameProps {
  title: string;
  onClose: () => void;
  children: ReactNode;
}

export const PlainModalFrame = ({ title, onClose, children }: PlainModalFrameProps) => (
  <SafeAreaView style={styles.modal}>
    <CustomModalTopBar title={title} titleMode="persist" closeButtonHandler={onClose} />
    {children}
  </SafeAreaView>
);

const styles = StyleSheet.create({
  modal: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
});
