/*
 * Fills the screen with a modal's content on the primary background.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import type { TitleMode } from './types';

export function FullScreenModal({ titleMode, children }: { titleMode?: TitleMode; children?: ReactNode }) {
  // In "reveal" mode the bar floats over the content, so a plain view is used and adds no
  // safe-area insets.
  const Frame = titleMode === 'reveal' ? View : SafeAreaView;
  return <Frame style={styles.frame}>{children}</Frame>;
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
});
