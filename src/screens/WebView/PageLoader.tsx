/*
 * Draws a looping spinner on a translucent white veil that is laid over the whole parent and takes
 * no room in its layout.
 */
import { StyleSheet } from 'react-native';
import { LoopingSpinner } from '@/components/Loading/LoopingSpinner';
import { heightPercentage } from '@/foundation/theme/percentages';

export function PageLoader() {
  return <LoopingSpinner style={styles.veil} spinnerStyle={styles.spinner} />;
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  spinner: { marginBottom: heightPercentage(6) },
});
