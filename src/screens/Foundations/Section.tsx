/*
 * Gives the showcase its common text styles and block layout. The title and description also stand
 * alone, as in the page introduction and the pill previews, while Section stacks them over its
 * children.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/**
 * The centred style comes last in the array so that it adds to the base style. Without the flag
 * the entry is falsy, and React Native skips it.
 */
export const SectionTitle = ({ centred, children }: PropsWithChildren<{ centred?: boolean }>) => (
  <Text role="heading" style={[styles.title, centred && styles.centred]}>
    {children}
  </Text>
);

export const Description = ({ children }: PropsWithChildren) => <Text style={styles.text}>{children}</Text>;

/** One block of the showcase: a title and a description over a column of buttons. */
export function Section({
  title,
  description,
  children,
}: PropsWithChildren<{ title: string; description?: string }>) {
  // A missing or empty description renders no Text at all, so the column's gap isn't spent on an
  // empty line.
  return (
    <View style={styles.section}>
      <SectionTitle>{title}</SectionTitle>
      {description ? <Description>{description}</Description> : null}
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, marginTop: 30 },
  buttons: { gap: 20, marginTop: 10 },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.heading,
    lineHeight: 24,
    letterSpacing: 0.5,
    color: palette.textPrimary,
  },
  centred: { textAlign: 'center' },
  text: { fontFamily: fontText, fontSize: textSize.body, lineHeight: 18, color: palette.textPrimary },
});
