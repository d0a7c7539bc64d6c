import { StyleSheet, View } from 'react-native';
import type { LayerProps } from './types';

/** Keeps a screen, the tabs or a modal mounted while something else lies above it. */
export function Layer({ covered, children }: LayerProps) {
  return (
    <View style={styles.layer} aria-hidden={covered} collapsable={false}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
