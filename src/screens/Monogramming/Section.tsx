/*
 * Gives the form's parts a common look: a centred heading, an optional element next to it, the
 * content below and a dividing line at the bottom.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';

/** One part of the form, under a centred title. */
export function Section({
  title,
  beside,
  children,
}: PropsWithChildren<{ title: string; beside?: ReactNode }>) {
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {beside}
      </View>
      {children}
    </View>
  );
}

/**
 * The header wraps, so a long title moves the element beside it to the next line instead of
 * squeezing it.
 */
const styles = StyleSheet.create({
  section: { gap: 14, paddingVertical: 22, borderBottomWidth: 1, borderColor: palette.borderTertiary },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 12,
  },
  title: fontStyle('base'),
});
