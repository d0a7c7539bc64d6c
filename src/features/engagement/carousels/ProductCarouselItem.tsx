/*
 * Draws one product as a pressable card with picture, price, brand and title. A press is reported
 * first, then offered to the designer, and leads to the product's page only if the designer does
 * not take it. The picture's height comes from the carousel, so that all cards in a row match.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { reportTouch } from '@/analytics/monitoring/reporters';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { toShopProduct } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Image } from '@/platform/image/Image';

export function ProductCarouselItem({ item, height }: { item: NormalizedProduct; height: number }) {
  const navigator = useNavigator();
  const { openDesigner } = useOpenCYOInWebView();
  const { id, title, c_CategoryCode: category } = item;
  const label = string(keys.accessibilityLabels.carouselProductCard);
  const isOnSale = item.priceType === 'sale';
  // Off sale the original price counts, with the current one as a fallback. With price 80 and
  // originalPrice 100, a sale shows 80 and any other price type 100. With neither there is no
  // price line.
  const price = isOnSale ? item.price : (item.originalPrice ?? item.price);

  function open() {
    // Reported before the screen changes, with the title when there is one and the general label
    // otherwise.
    reportTouch(title ? string(keys.dtCustomActions.carouselProductCard, { title }) : label);
    // A truthy answer from openDesigner means that it has taken the product, and then no page is
    // pushed. The push is not awaited.
    if (!openDesigner(item)) void navigator.push(...toShopProduct(id, { title, category }));
  }

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      accessibilityHint={title}
      activeOpacity={0.9}
      onPress={open}
      style={styles.card}
    >
      <Image source={item.images?.[0]?.uri} contentFit="cover" style={[styles.image, { height }]} />
      {price ? (
        <Text style={[styles.text, styles.price, isOnSale && styles.sale]}>{getStringPrice(price)}</Text>
      ) : null}
      <Text style={[styles.text, styles.brand]}>{item.brand}</Text>
      <Text style={styles.text}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: 3, marginRight: 10 },
  image: { marginBottom: 12, backgroundColor: palette.imageBackground },
  text: { fontFamily: fontText, fontSize: textSize.label, color: palette.textPrimary },
  price: { fontFamily: fontTextMedium },
  sale: { color: palette.textTertiary },
  brand: { fontSize: textSize.fine },
});
