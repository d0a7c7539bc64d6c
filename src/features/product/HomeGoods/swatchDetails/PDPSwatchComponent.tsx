/*
 * Lays out one product as a scrolling page of picture, short description, price, number and
 * paragraphs, with a footer below it. The footer is given the setter for its height, and on short
 * screens that height is taken off the picture, so a change in the footer lays the page out again.
 * The description is split into paragraphs on each render.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import { splitIntoItems } from '@/features/product/HomeGoods/splitIntoItems';
import { PDPFooterCta } from '@/features/product/ProductPage/footer/PDPFooterCta';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { decodeHTMLEntities } from '@/foundation/utils/html';
import { isIos } from '@/foundation/utils/os';
import { Image } from '@/platform/image/Image';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { formatMoney } from '@/qvcomponents/formatMoney';

const IMAGE_HEIGHT = 282;
/**
 * Worked out once, when the module loads, from a constant height.
 */
const isShortScreen = SCREEN_HEIGHT < 800;

/** A fabric or a leather, which customer service sends. */
export function PDPSwatchComponent({ productData }: { productData: NormalizedProduct }) {
  const { id, imageGroups, short_description, price, description } = productData;
  // Zero until the footer has given its height, so the picture starts at its full height even on a
  // short screen.
  const [footerCtaHeight, setFooterCtaHeight] = useState(0);
  // A product without a lifestyle group, or with an empty one, gives undefined here and the page
  // starts with the texts.
  const image = imageGroups?.[ProductImageGroupsType.LIFESTYLE]?.[0];
  // Two paragraphs may read the same.
  const paragraphs = splitIntoItems(description).map((text, place) => ({ text, place }));
  // On a short screen a footer of 90 leaves 282 - 90 = 192 for the picture; on others it stays
  // 282.
  const height = IMAGE_HEIGHT - (isShortScreen ? footerCtaHeight : 0);

  // The `!!` matters for the short description: an empty string would itself be rendered, and
  // React Native does not allow a string outside a Text. The nested Text around the id sets its
  // own font, as it would otherwise inherit the bold one.
  return (
    <>
      <ScrollView>
        {image && <Image source={image.uri} alt={image.alt} contentFit="cover" style={{ height }} />}
        <View style={styles.texts}>
          {!!short_description && (
            <Text style={homeStyles.heading}>{decodeHTMLEntities(short_description)}</Text>
          )}
          {price && <Text style={homeStyles.body}>{formatMoney(price)}</Text>}
          <Text style={[homeStyles.body, styles.bold]}>
            {`${string(keys.pdp.qmNumber)} `}
            <Text style={styles.regular}>{id}</Text>
          </Text>
          {paragraphs.map(({ text, place }) => (
            <Text key={place} style={homeStyles.body}>
              {text}
            </Text>
          ))}
        </View>
      </ScrollView>
      <PDPFooterCta
        isNotShoppableViaApp
        selectedProduct={productData}
        setFooterCtaHeight={setFooterCtaHeight}
        containerStyles={styles.footer}
      />
    </>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 10, paddingHorizontal: 20, paddingVertical: 24 },
  bold: { fontFamily: fontTextMedium },
  regular: { fontFamily: fontText },
  footer: { paddingBottom: isIos ? 0 : 15 },
});
