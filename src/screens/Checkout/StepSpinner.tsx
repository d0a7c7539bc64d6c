/*
 * Pads the shared spinner by 24 above and below; the caller supplies its label.
 */
import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/Loading/Spinner';

export function StepSpinner({ label }: { label: string }) {
  return <Spinner label={label} style={styles.spinner} />;
}

const styles = StyleSheet.create({
  spinner: { paddingVertical: 24 },
});
