/*
 * Turns an HTML string into native text. parseHtml splits it into blocks, each block becomes a
 * row, and its runs are nested in one Text so that bold and plain words wrap together. Parsing is
 * repeated on each render.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { parseHtml } from './parseHtml';

interface Props {
  html: string;
  /**
   * Reaches the words of each block but not the bullet of a list item.
   */
  textStyle?: StyleProp<TextStyle>;
  /** Without it a heading is bold. */
  headingStyle?: StyleProp<TextStyle>;
}

/** Draws a short text of the storefront in the app's own type. */
export function HtmlText({ html, textStyle, headingStyle }: Props) {
  return (
    <View style={styles.blocks}>
      {parseHtml(html).map(({ kind, runs }) => (
        <View key={runs[0].at} style={styles.block}>
          {kind === 'listItem' && <Text style={styles.text}>•</Text>}
          <Text
            role={kind === 'heading' ? 'heading' : undefined}
            style={[styles.text, styles.body, textStyle, kind === 'heading' && (headingStyle ?? styles.bold)]}
          >
            {runs.map(({ at, text, isBold }) => (
              <Text key={at} style={isBold && styles.bold}>
                {text}
              </Text>
            ))}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The body's flex gives it the width left beside the bullet, so wrapped lines stay indented under
 * the first.
 */
const styles = StyleSheet.create({
  blocks: { gap: 14 },
  block: { flexDirection: 'row', gap: 10 },
  text: fontStyle('base', { fontWeight: '400', lineHeight: 21, letterSpacing: 0.2 }),
  body: { flex: 1 },
  bold: { fontFamily: fontTextMedium },
});
