/*
 * Shows a centred notice in place of an empty list, with the top margin left to the caller.
 */
import { StyleSheet, Text } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';

/** Stands in a list without stories. */
export const NoContent = ({ marginTop }: { marginTop: number }) => (
  <Text style={[styles.notice, { marginTop }]}>No Content Found</Text>
);

const styles = StyleSheet.create({
  notice: fontStyle('large', { marginHorizontal: 20, textAlign: 'center' }),
});
