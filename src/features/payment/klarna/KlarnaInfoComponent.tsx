import { type PropsWithChildren, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Bullet } from '@/components/BulletList';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { env } from '@/framework/env/env';
import { BalancedText } from '@/platform/text/BalancedText';
import { KlarnaTerms } from './KlarnaTerms';
import { useKlarnaInstalment } from './useKlarnaInstalment';

const { list, license } = keys.klarna;

const Step = ({ text, children }: PropsWithChildren<{ text: string }>) => (
  <Bullet text={text} textStyle={styles.text}>
    {children}
  </Bullet>
);

/** How paying in four works. */
export function KlarnaInfoComponent() {
  const value = useKlarnaInstalment();
  const [showsTerms, setShowsTerms] = useState(false);
  const { termsURI } = env.app.klarna;
  const logo = {
    source: assetsImages.KlarnaLogo,
    accessible: true,
    role: 'img',
    'aria-label': string(keys.klarna.title),
    resizeMode: 'contain',
  } as const;

  return (
    <View style={styles.page}>
      <Image {...logo} style={styles.logo} />
      <BalancedText role="heading" style={styles.heading}>
        {string(keys.klarna.subtitle, { value })}
      </BalancedText>
      <Text style={styles.text}>{string(keys.klarna.listTitle)}</Text>
      <View role="list" style={styles.steps}>
        <Step text={string(list.first)} />
        <Step text={string(list.second)}>
          <Image {...logo} style={styles.badge} />
        </Step>
        <Step text={string(list.third)} />
        <Step text={string(list.fourth)} />
      </View>
      <Text style={styles.smallPrint}>
        {string(license.start)}
        <InlineLink style={styles.link} onPress={() => setShowsTerms(Boolean(termsURI))}>
          {string(license.link)}
        </InlineLink>
        {string(license.end)}
      </Text>
      <KlarnaTerms uri={termsURI} isVisible={showsTerms} onClose={() => setShowsTerms(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingHorizontal: 24, paddingTop: 16, paddingBottom: 40 },
  logo: { width: 120, height: 60, alignSelf: 'center' },
  heading: fontStyle('large', { textAlign: 'center' }),
  text: fontStyle('base', { fontWeight: '400', lineHeight: 22 }),
  steps: { gap: 14 },
  badge: { width: 52, height: 29, marginVertical: -3, borderRadius: 4, backgroundColor: palette.klarnaPink },
  smallPrint: fontStyle('small', { lineHeight: 17, color: palette.textSecondary }),
  link: { color: palette.textPrimary },
});
