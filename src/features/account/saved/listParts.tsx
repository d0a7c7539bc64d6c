/*
 * Provides the text pieces for lists of saved items: a heading, a line within a card and a panel
 * for an empty list. They are stateless and draw on one style sheet.
 */
import { StyleSheet, Text, View } from 'react-native';
import { fontFamilyDisplay, fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';

/**
 * As the child is a single string, text mixed with expressions does not type-check in JSX; build
 * the whole string first.
 */
type TextProps = { children?: string };

export const SectionTitle = ({ children }: TextProps) => (
  <Text role="heading" style={styles.section}>
    {children}
  </Text>
);

/** One line of a saved address or card. An empty one takes no room. */
export const CardLine = ({ children, isName }: TextProps & { isName?: boolean }) =>
  children ? <Text style={[styles.line, isName && styles.name]}>{children}</Text> : null;

/**
 * `flex: 1` lets the panel take the free height of its parent, and the text is centred in that.
 */
export const NothingSaved = ({ children }: TextProps) => (
  <View style={styles.empty}>
    <BalancedText style={styles.emptyTitle}>{children}</BalancedText>
  </View>
);

const color = palette.textPrimary;

/**
 * `name` is applied on top of `line`: it replaces the font family and size, while the line height
 * of 19 and the colour carry over.
 */
const styles = StyleSheet.create({
  section: {
    marginTop: 4,
    marginBottom: 14,
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.sheetTitle,
    lineHeight: 24,
    color,
  },
  line: { fontFamily: fontText, fontSize: textSize.body, lineHeight: 19, color },
  name: { marginBottom: 4, fontFamily: fontTextMedium, fontSize: textSize.base },
  empty: {
    flex: 1,
    justifyContent: 'center',
    padding: 20,
    backgroundColor: palette.systemBackgroundTertiary,
  },
  emptyTitle: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.title,
    lineHeight: 30,
    textAlign: 'center',
    color,
  },
});
