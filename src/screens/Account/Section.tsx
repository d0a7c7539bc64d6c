/*
 * Sets content under a centred heading and groups both as one labelled region.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { textSize } from '@/foundation/theme/textSize';

export function Section({
  title,
  style,
  children,
}: PropsWithChildren<{ title: string; style?: StyleProp<ViewStyle> }>) {
  // The title serves twice, as the visible heading and as the region's label, so assistive
  // technology announces the same words that are on screen.
  return (
    <View role="region" aria-label={title} style={style}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  title: fontStyle('large', {
    marginBottom: 15,
    fontSize: textSize.heading,
    lineHeight: 26,
    textAlign: 'center',
  }),
});
