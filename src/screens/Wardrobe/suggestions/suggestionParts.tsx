/*
 * Holds the photo and the block of details that the suggestion carousels share. A press on the
 * photo or on the pill takes the same path: it reports the click, then opens the product. The
 * carousel passes in its own reportClick, so these parts need not know which one they are in.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { ProductPrices } from '@/features/product/ProductPage/content/ProductPrices';
import { useOpenProduct } from '@/features/tiles/useOpenProduct';
import { imgQueryParams } from '@/foundation/constants/images';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { useDebouncedOpening } from '@/foundation/hooks/useDebouncedOpening';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { LIGHT, lettering } from '@/screens/Wardrobe/wardrobeLook';

interface Props {
  item: NormalizedProduct;
  /** Each carousel has a click event of its own. */
  reportClick: (productId: string) => unknown;
}

/**
 * A hook that returns the press handler, so it must be called during the render and not from
 * within a press.
 */
function useOpenSuggestion({ item, reportClick }: Props) {
  const openProduct = useOpenProduct();
  return () => {
    reportClick(item.id);
    openProduct(item);
  };
}

export function SuggestionPhoto({
  uri,
  height,
  ...props
}: Props & { uri: string | undefined; height: number }) {
  // Called before the early return, as hooks must run in the same order in every render.
  const open = useOpenSuggestion(props);
  // Without a photo the space keeps its height, so the details below stay in line with those of
  // the other cards. It cannot be pressed.
  if (!uri) return <View style={{ height }} />;
  // Everything from the first question mark on is cut off the address, so the parameters added
  // here do not follow an older query.
  return (
    <Pressable role="button" aria-label={props.item.title} onPress={open}>
      <Image source={uri.replace(/\?.*/, '') + imgQueryParams.zuZir} style={[styles.photo, { height }]} />
    </Pressable>
  );
}

/** A size is still to be chosen, so it leads to the product's page. */
function ShopNowPill(props: Props) {
  // Unlike the photo, the pill goes through a debounce.
  const open = useDebouncedOpening(useOpenSuggestion(props), CTA_DEBOUNCE_TIMEOUT);
  return (
    <Pressable
      role="button"
      accessibilityHint={props.item.title}
      hitSlop={HIT_SLOP}
      onPress={() => open()}
      style={styles.pill}
    >
      <Text style={lettering.label}>{string(keys.wardrobe.addToBag)}</Text>
    </Pressable>
  );
}

/**
 * Brand and title are left out when empty, so they leave no blank line.
 */
export function ItemInformation(props: Props) {
  const { item } = props;
  return (
    <View style={styles.information}>
      <ProductPrices productData={item} priceStyles={styles.price} salesStyles={styles.price} />
      {item.brand ? <Text style={[lettering.text, styles.text, styles.brand]}>{item.brand}</Text> : null}
      {item.title ? <Text style={[lettering.text, styles.text]}>{item.title}</Text> : null}
      <ShopNowPill {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { backgroundColor: palette.imageBackground },
  information: { alignItems: 'center', paddingTop: 12 },
  price: { color: LIGHT },
  text: { lineHeight: 16 },
  brand: { fontSize: textSize.fine },
  pill: {
    minWidth: 106,
    minHeight: 30,
    marginTop: 20,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: LIGHT,
  },
});
