import { ActivityIndicator, StyleSheet } from 'react-native';
import { palette } from '@/foundation/theme/palette';

export function StepLoader({ label }: { label: string }) {
  return (
    <ActivityIndicator aria-label={label} size="small" color={palette.textPrimary} style={styles.loader} />
  );
}

const styles = StyleSheet.create({
  loader: { paddingVertical: 24 },
});
