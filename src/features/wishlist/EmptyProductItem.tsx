/*
 * Draws an icon, an optional title and a description, centred above a button that opens the shop.
 * The caller supplies the picture and the words, while the button's label comes from the
 * translations. The `carousel` flag changes only the button's frame and text size; the message
 * keeps its minimum height of 307 either way. Nothing here checks whether a list is empty, so the
 * caller decides when to render it.
 */
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { toShop } from '@/foundation/destinations/browsing';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Image } from '@/platform/image/Image';
import { BalancedText } from '@/platform/text/BalancedText';

interface EmptyProductItemProps {
  emptyIcon: ImageSourcePropType;
  /**
   * Left out or empty, it draws no title. The `!!` turns an empty string into false, so that no
   * bare string becomes a child of the `View`. Its words are capitalised, while the description is
   * shown as given.
   */
  emptyTitle?: string;
  emptyDescription: string;
  /** With the small button. */
  carousel?: boolean;
  /**
   * Applied after the panel's own style, so its values win, for example another `paddingBottom` in
   * place of 30.
   */
  containerStyles?: StyleProp<ViewStyle>;
}

/** A panel in place of a list that is empty, which leads to the shop. */
export function EmptyProductItem({
  emptyIcon,
  emptyTitle,
  emptyDescription,
  carousel,
  containerStyles,
}: EmptyProductItemProps) {
  const navigator = useNavigator();
  return (
    <View style={[styles.panel, containerStyles]}>
      <View style={styles.message}>
        <Image source={emptyIcon} contentFit="contain" style={styles.icon} />
        {!!emptyTitle && <BalancedText style={styles.title}>{capitalizeWords(emptyTitle)}</BalancedText>}
        <BalancedText style={styles.description}>{emptyDescription}</BalancedText>
      </View>
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={string(keys.cart.shopNow)}
        handleOnPress={() => navigator.open(...toShop())}
        style={carousel ? styles.smallButton : styles.largeButton}
        styleText={carousel ? styles.smallText : styles.largeText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingBottom: 30, backgroundColor: palette.systemBackgroundTertiary },
  message: { minHeight: 307, alignItems: 'center', justifyContent: 'center', gap: 14, paddingHorizontal: 30 },
  icon: { width: 22, height: 20 },
  title: fontStyle('large', { fontSize: textSize.heading, lineHeight: 26, textAlign: 'center' }),
  description: fontStyle('small', {
    maxWidth: 225,
    fontSize: textSize.body,
    lineHeight: 19,
    textAlign: 'center',
  }),
  smallButton: { minHeight: 30, alignSelf: 'center', paddingHorizontal: 6, borderRadius: 25 },
  largeButton: { marginHorizontal: 30, borderRadius: 28 },
  smallText: { fontSize: textSize.small },
  largeText: { fontSize: textSize.base },
});
