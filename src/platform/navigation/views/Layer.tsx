import { StyleSheet, View } from 'react-native';
import type { LayerProps } from './types';

/** Lies over its neighbours, and stays mounted while it is hidden. */
export function Layer({ covered, hidden, children }: LayerProps) {
  return (
    <View aria-hidden={covered} style={[StyleSheet.absoluteFill, hidden && styles.hidden]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { opacity: 0, pointerEvents: 'none' } });
