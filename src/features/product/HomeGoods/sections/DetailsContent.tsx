/*
 * Renders a product's description and, where there is any, its care advice as bullet lists. Both
 * HTML texts go through `splitIntoItems`, and the style number is added to the description's items
 * as the last bullet. Headings appear only when there is care text, since they serve to tell the
 * two lists apart.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BulletList } from '@/components/BulletList';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import { splitIntoItems } from '@/features/product/HomeGoods/splitIntoItems';
import { toWebView } from '@/foundation/destinations/web';
import { keys, string } from '@/foundation/i18n/i18n';
import { env } from '@/framework/env/env';
import { useNavigator } from '@/framework/navigator/useNavigator';

interface Props {
  /** The style number. */
  productId: string;
  /** HTML, as is `productCare`. */
  productDescription: string;
  /**
   * Absent and empty are treated alike: both lead to the plain list.
   */
  productCare?: string;
  /**
   * Has an effect only together with `productCare`, as the early return comes before the place
   * where it is read.
   */
  showCareIntro: boolean;
}

const Bullets = ({ items }: { items: string[] }) => (
  <BulletList items={items} textStyle={homeStyles.body} style={styles.list} />
);

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" style={homeStyles.capitals}>
    {text}
  </Text>
);

function CareIntro() {
  const navigator = useNavigator();
  // One sentence is translated in three pieces so that the middle one can be a link. The spaces
  // around the link are added in the markup below, so the translations need none at their edges.
  const { start, link, end } = keys.pdp.productCareIntro;
  const carePage = {
    uri: `${env.app.siteName}/furniture-and-rugs`,
    title: string(keys.screenTitles.furnitureRugCare),
  };

  return (
    <Text style={homeStyles.body}>
      {`${string(start)} `}
      <InlineLink
        role="button"
        aria-label={string(keys.accessibilityLabels.visitFurnitureRugCare)}
        onPress={() => navigator.open(...toWebView(carePage))}
      >
        {string(link)}
      </InlineLink>
      {` ${string(end)}`}
    </Text>
  );
}

export function DetailsContent({ productId, productDescription, productCare, showCareIntro }: Props) {
  const styleNumber = string(keys.pdp.styleNumber, { number: productId });
  // Built once and used by both returns, so the description looks the same with and without care
  // text.
  const details = <Bullets items={[...splitIntoItems(productDescription), styleNumber]} />;
  if (!productCare) return details;

  return (
    <View style={styles.parts}>
      <Heading text={string(keys.pdp.details)} />
      {details}
      <Heading text={string(keys.pdp.productCare)} />
      {showCareIntro && <CareIntro />}
      <Bullets items={splitIntoItems(productCare)} />
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { gap: 16 },
  list: { gap: 4 },
});
