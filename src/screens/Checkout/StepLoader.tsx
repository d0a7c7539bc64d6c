/*
 * Shows the shared spinner under its caller's label, spaced 24 above and below.
 */
import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/Loading/Spinner';

export function StepLoader({ label }: { label: string }) {
  return <Spinner label={label} style={styles.loader} />;
}

const styles = StyleSheet.create({
  loader: { paddingVertical: 24 },
});
