/*
 * Shows a static page about a charity campaign, with a title and two paragraphs in one column, and
 * registers it for tracking under the cart section. Nothing is fetched here, and the wrapper is
 * told to skip its loader.
 */
import { StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { textSize } from '@/foundation/theme/textSize';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

/**
 * These are translation keys and not yet texts; `string` looks them up while rendering, so no text
 * is fixed when the module loads.
 */
const { screenTitle, info } = keys.cart.lumaro;

/** The story of the charity campaign. */
export function LumaroInfo({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'lumaro-info', 'cart');

  return (
    <ScreenWrapper componentId={componentId} screenTitle={string(screenTitle)} skipLoader>
      <View style={styles.column}>
        <BrandText style={styles.title}>{string(info.title)}</BrandText>
        <BrandText style={styles.paragraph}>{string(info.descriptionFirst)}</BrandText>
        <BrandText style={styles.paragraph}>{string(info.descriptionSecond)}</BrandText>
      </View>
    </ScreenWrapper>
  );
}

/**
 * The column's gap alone sets the space between title and paragraphs, so the text styles carry no
 * margins.
 */
const styles = StyleSheet.create({
  column: { gap: 20, paddingHorizontal: 20, paddingVertical: 30 },
  title: fontStyle('large', { fontSize: textSize.title, lineHeight: 31, letterSpacing: 0 }),
  paragraph: fontStyle('base', { fontWeight: '400', lineHeight: 23, letterSpacing: 0.2 }),
});
