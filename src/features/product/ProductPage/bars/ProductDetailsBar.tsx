/*
 * Shows a row that opens a modal with the product's details as a bullet list, its style number
 * and, where there is one, a size chart link. The body is a component of its own, exported so that
 * it can be rendered without the modal, and the row hands it its own props unchanged.
 */
import { StyleSheet } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { BulletList } from '@/components/BulletList';
import { Link } from '@/components/Link/Link';
import { SizeChartModelCta } from '@/features/product/ProductPage/sizeChart/SizeChartModelCta';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { useModals } from '@/framework/modals/useModals';
import { makeInfoModal } from './makeInfoModal';
import { getDetailBullets } from './productTexts';

interface Props {
  selectedProduct: NormalizedProduct;
}

export function ProductDetails({ selectedProduct: { id, description, c_sizechart_cid } }: Props) {
  // The style number is added last, so the list has an entry even when the description yields
  // none. A description of two items, Cotton and Imported, gives three bullets.
  const bullets = [...getDetailBullets(description), string(keys.pdp.styleNumber, { number: id })];

  // The double negation makes the size chart check a plain boolean, so a missing or empty id
  // renders nothing.
  return (
    <>
      <BrandText role="heading" style={styles.heading}>
        {string(keys.pdp.detailsText)}
      </BrandText>
      <BulletList items={bullets} textStyle={styles.text} style={styles.list} />
      {!!c_sizechart_cid && <SizeChartModelCta productId={id} sizeChartCid={c_sizechart_cid} />}
    </>
  );
}

/**
 * Made once at module level, because each call of makeInfoModal creates a new component type. Its
 * title string is therefore read when the module loads.
 */
const DetailsModal = makeInfoModal(string(keys.pdp.modalDetails), ProductDetails);

export function ProductDetailsBar(props: Props) {
  const { showModal } = useModals();
  return (
    <Link
      icon={assetsImages.productDetailsIcon}
      title={string(keys.pdp.details)}
      onPress={() => showModal(DetailsModal, props)}
    />
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: textSize.label, letterSpacing: 1 },
  list: { gap: 10, marginTop: 18, marginBottom: 28 },
  text: fontStyle('base', { fontWeight: '400', lineHeight: 21, letterSpacing: 0.2 }),
});
