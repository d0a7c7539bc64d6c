import { type PropsWithChildren, useContext } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { os } from '@/platform/device/device';
import { useTree } from '@/platform/navigation/model/store';
import { layers, type NavigationTree, topOf } from '@/platform/navigation/model/tree';
import { AppearanceContext } from './appearance';
import { Insets } from './Insets';

// Screens run under the status bar on iOS only. On Android they start below it, and it stays dark on light.
const drawsBehind = os === 'ios';

function topmostStatusBar(tree: NavigationTree) {
  const overlay = tree.overlays.filter(({ options }) => options.statusBar).at(-1);
  return (overlay ?? topOf(layers(tree).at(-1)))?.options.statusBar;
}

/** Styles the status bar as the topmost screen or overlay asks. */
export function StatusBarFrame({ children }: PropsWithChildren) {
  const { backgroundColor } = useContext(AppearanceContext);
  const { top } = useSafeAreaInsets();
  const options = useTree(topmostStatusBar);
  const barStyle = drawsBehind && options?.style === 'light' ? 'light-content' : 'dark-content';

  return (
    <View style={[styles.frame, { backgroundColor, paddingTop: drawsBehind ? 0 : top }]}>
      <StatusBar animated barStyle={barStyle} hidden={options?.visible === false} />
      <View style={styles.frame}>
        <Insets topCleared={!drawsBehind}>{children}</Insets>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
