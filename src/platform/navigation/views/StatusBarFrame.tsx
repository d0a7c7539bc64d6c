/*
 * Wraps the app's content and sets the system status bar from the navigation tree. On iOS the
 * content fills a plain view and runs under the bar. Elsewhere SystemEdges gets the insets and the
 * bar's colour, and the content inside counts as cleared at both edges.
 */
import { type PropsWithChildren, useContext } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { os } from '@/platform/device/device';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import { useTree } from '@/platform/navigation/model/store';
import { layers, type NavigationTree, topOf } from '@/platform/navigation/model/tree';
import { doubleTapGuard, noteChange } from '@/platform/press/doubleTapGuard';
import { SystemEdges } from '@/platform/window/SystemEdges';
import { AppearanceContext } from './appearance';
import { Insets } from './Insets';

/**
 * Overlays without a statusBar are skipped: if the lower of two gives one and the upper does not,
 * the lower decides. With none among the overlays, the top screen of the highest layer is asked.
 */
function topmostStatusBar(tree: NavigationTree) {
  const overlay = tree.overlays.filter(({ options }) => options.statusBar).at(-1);
  return (overlay ?? topOf(layers(tree).at(-1)))?.options.statusBar;
}

/** Styles the status bar as the topmost screen or overlay asks. Screens run under it on iOS only. */
export function StatusBarFrame({ children }: PropsWithChildren) {
  const appearance = useContext(AppearanceContext);
  const { top, bottom } = useSafeAreaInsets();
  useNavigationEvent('layoutChanged', noteChange);
  const { style, visible, backgroundColor } = useTree(topmostStatusBar) ?? {};
  // Android's bar is a band of its own, where light icons need a colour behind them.
  const isLight = style === 'light' && (os === 'ios' || backgroundColor !== undefined);
  // With style 'light' and no backgroundColor, Android still gets dark icons, because its band
  // then takes the appearance's background.
  const statusBar = (
    <StatusBar animated barStyle={isLight ? 'light-content' : 'dark-content'} hidden={visible === false} />
  );

  if (os === 'ios') {
    return (
      <View {...doubleTapGuard} style={[styles.frame, { backgroundColor: appearance.backgroundColor }]}>
        {statusBar}
        {children}
      </View>
    );
  }
  return (
    <SystemEdges
      {...doubleTapGuard}
      top={top}
      bottom={bottom}
      color={backgroundColor ?? appearance.backgroundColor}
    >
      {statusBar}
      <Insets topCleared bottomCleared>
        {children}
      </Insets>
    </SystemEdges>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
