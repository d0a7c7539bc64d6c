/*
 * Draws the greeting that the guest and member pages share: emblem, title and description centred
 * above a row of buttons. The callers supply the words and the buttons, and take the button styles
 * from here so that the buttons fit the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { brandMarks } from '@/foundation/theme/images/brandMarks';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';

interface WelcomeProps {
  title: string;
  /**
   * When absent, its Text is still laid out empty, so the gap before it remains.
   */
  description?: string;
  /** The buttons, which share one row. */
  children: ReactNode;
}

export const Welcome = ({ title, description, children }: WelcomeProps) => (
  <View style={styles.page}>
    <View style={styles.greeting}>
      <Image
        source={brandMarks.emblem}
        tintColor={palette.textPrimary}
        contentFit="contain"
        style={styles.emblem}
      />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
    </View>
    <View style={styles.buttons}>{children}</View>
  </View>
);

/**
 * The greeting's `flex: 1` takes the height left over, which pushes the buttons to the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 20 },
  greeting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14, paddingHorizontal: 24 },
  emblem: { width: 56, height: 56, marginBottom: 10 },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: 35,
    lineHeight: 44,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  description: {
    fontFamily: fontText,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  buttons: { flexDirection: 'row', gap: 15 },
});

/**
 * `flex: 1` on each button splits the row evenly; with two, each gets half of what the gap of 15
 * leaves.
 */
export const welcomeStyles = StyleSheet.create({
  button: { flex: 1 },
  clearButton: { flex: 1, backgroundColor: 'transparent' },
});
