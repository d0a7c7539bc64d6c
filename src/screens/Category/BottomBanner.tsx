/*
 * Draws the editorial picture below a category's links, with a shade over its lower part and a
 * text button on top. The picture and the button open the same link.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ShopContentInstance } from '@/commerce/cms/types';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { LinearGradient } from '@/platform/gradient/LinearGradient';
import { Banner } from './Banner';

/**
 * Sets both the picture's size and the width of the block around it, so the button's insets are
 * measured from the picture's edges.
 */
const SIZE = { width: 292, height: 385 };
const SHADE = [palette.fullTransparent, 'rgba(0, 0, 0, 0.8)'] as const;

interface Props {
  content: ShopContentInstance;
  onPressImage: (link?: string) => void;
}

export function BottomBanner({ content, onPressImage }: Props) {
  // A content instance without this link passes undefined on, which the handler in
  // useCategoryNavigation drops before it asks for a category.
  const openLink = () => onPressImage(content['Link-1']);

  return (
    <View style={styles.block}>
      <Banner
        uri={content['Image-1']?.path}
        label={string(keys.accessibilityLabels.categoryBottomBanner)}
        size={SIZE}
        onPress={openLink}
      >
        <LinearGradient colors={SHADE} style={styles.shade} />
      </Banner>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        hitSlop={HIT_SLOP}
        onPress={openLink}
        style={styles.link}
      >
        <Text style={styles.linkText}>{string(keys.shop.shopNowButton)}</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * The link is placed absolutely and adds no height, so minHeight keeps room for it when Banner
 * draws nothing. The shade covers the lower 210 of the picture's 385.
 */
const styles = StyleSheet.create({
  block: { width: SIZE.width, minHeight: 50, alignSelf: 'center', marginBottom: 90 },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 210, opacity: 0.5 },
  link: { position: 'absolute', left: 21, right: 21, bottom: 30 },
  linkText: {
    fontFamily,
    fontSize: textSize.small,
    letterSpacing: 1,
    color: palette.textButtonLabelPrimary,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
