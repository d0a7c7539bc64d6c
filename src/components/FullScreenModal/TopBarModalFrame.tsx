/*
 * Stacks `CustomModalTopBar` and the content inside the safe area, handing every prop except
 * `children` on to the bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import { CustomModalTopBar, type CustomModalTopBarProps } from './CustomModalTopBar';

/** A modal's content under a top bar. */
export const TopBarModalFrame = ({ children, ...bar }: CustomModalTopBarProps & { children: ReactNode }) => (
  <SafeAreaView style={styles.modal}>
    <CustomModalTopBar {...bar} />
    {children}
  </SafeAreaView>
);

/**
 * Without `flex: 1` the frame would not stretch to the height of its screen.
 */
const styles = StyleSheet.create({
  modal: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
});
