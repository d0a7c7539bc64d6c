import { ActivityIndicator, StyleSheet } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';

export const TabSpinner = () => (
  <ActivityIndicator
    aria-label={string(keys.accessibilityLabels.loading)}
    color={palette.textPrimary}
    style={styles.spinner}
  />
);

const styles = StyleSheet.create({
  spinner: { marginVertical: 30 },
});
