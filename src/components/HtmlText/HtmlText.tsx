import { StyleSheet, Text, View } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { parseHtml } from './parseHtml';

/** Draws a short text of the storefront in the app's own type. */
export function HtmlText({ html }: { html: string }) {
  return (
    <View style={styles.blocks}>
      {parseHtml(html).map(({ kind, runs }) => (
        <View key={runs[0].at} style={styles.block}>
          {kind === 'listItem' && <Text style={styles.text}>•</Text>}
          <Text role={kind === 'heading' ? 'heading' : undefined} style={[styles.text, styles.body]}>
            {runs.map(({ at, text, isBold }) => (
              <Text key={at} style={(isBold || kind === 'heading') && styles.bold}>
                {text}
              </Text>
            ))}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 14 },
  block: { flexDirection: 'row', gap: 10 },
  text: fontStyle('base', { fontWeight: '400', lineHeight: 21, letterSpacing: 0.2 }),
  body: { flex: 1 },
  bold: { fontFamily: fontTextMedium },
});
