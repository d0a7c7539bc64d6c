import { StyleSheet, Text } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';

/** Stands in a list without stories, and says whether they are missing or could not be had. */
export function NoContent({ hasFailed, marginTop }: { hasFailed: boolean; marginTop: number }) {
  const style = [styles.notice, { marginTop }];
  if (hasFailed) return <AlertText style={style}>{string(keys.errors.common)}</AlertText>;
  return <Text style={style}>No Content Found</Text>;
}

const styles = StyleSheet.create({
  notice: fontStyle('large', { marginHorizontal: 20, textAlign: 'center' }),
});
