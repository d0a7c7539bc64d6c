import { memo } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';

interface Props {
  left?: { title?: string };
  right?: { title?: string };
  containerStyle?: ViewStyle;
}

/** Two titles side by side. Its name in the editors' tool notwithstanding, it cannot be pressed. */
export const SideBySideToggle = memo(function SideBySideToggle({ left, right, containerStyle }: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Text style={styles.half}>{left?.title}</Text>
      <Text style={styles.half}>{right?.title}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: fontStyle('base', { flex: 1, textAlign: 'center' }),
});
