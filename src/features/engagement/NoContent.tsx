import { StyleSheet, Text } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';

/** Stands in a list without stories, and says whether they are missing or could not be had. */
export const NoContent = ({ hasFailed, marginTop }: { hasFailed: boolean; marginTop: number }) => (
  <Text style={[styles.notice, { marginTop }]}>
    {hasFailed ? string(keys.errors.common) : 'No Content Found'}
  </Text>
);

const styles = StyleSheet.create({
  notice: fontStyle('large', { marginHorizontal: 20, textAlign: 'center' }),
});
