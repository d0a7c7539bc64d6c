import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchSimilarProducts } from '@/commerce/recommendations/fetchSimilarProducts';
import type { NormalizedProduct } from '@/commerce/records/product';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { Spinner } from '@/components/Loading/Spinner';
import { keys, string } from '@/foundation/i18n/i18n';
import { followRequest } from '@/foundation/utils/followRequest';
import { SimilarItemsCarousel } from './SimilarItemsCarousel';
import { GUTTER } from './sectionStyles';
import type { YmalPreferences } from './types';
import { usePageRecommendations } from './useRecommendations';

interface Props {
  productId: string;
  ymal?: YmalPreferences;
}

/** Asks at every opening, and keeps the last list until the next one arrives. Nothing before the first. */
function useSimilarProducts(productId: string, isOpen: boolean) {
  const [products, setProducts] = useState<NormalizedProduct[]>();

  useEffect(() => {
    if (!isOpen) return;
    return followRequest(fetchSimilarProducts(productId), setProducts);
  }, [productId, isOpen]);

  return products;
}

/** Offers other products in place of one that cannot be bought. */
export const SimilarItemsComponent = memo(function SimilarItemsComponent({ productId, ymal }: Props) {
  const [isVisible, setVisible] = useState(false);
  const similarProducts = useSimilarProducts(productId, isVisible);
  const recommended = usePageRecommendations(ymal);
  const title = string(keys.pdp.similarItems);

  const offer = similarProducts?.length
    ? {
        itemsData: similarProducts,
        xSellType: 'SimilarItems',
        accessibilityLabel: string(keys.accessibilityLabels.similarItemProductImage),
      }
    : {
        itemsData: recommended,
        xSellType: 'YMAL',
        accessibilityLabel: string(keys.accessibilityLabels.recommendedProductImage),
      };

  return (
    <View style={styles.container}>
      <CTAButton type={CTAButtonTypes.secondary} text={title} handleOnPress={() => setVisible(true)} />
      <HalfSheetModal
        isVisible={isVisible}
        accessibilityLabel={title}
        onCloseModal={() => setVisible(false)}
        mainContentStyles={styles.sheet}
      >
        {similarProducts ? (
          <SimilarItemsCarousel {...offer} setModal={setVisible} />
        ) : (
          <Spinner label={title} style={styles.spinner} />
        )}
      </HalfSheetModal>
    </View>
  );
});

const styles = StyleSheet.create({
  container: { paddingHorizontal: GUTTER, paddingBottom: 20 },
  sheet: { alignItems: 'stretch' },
  // About the height of the carousel, so that the sheet does not jump when it arrives.
  spinner: { height: 380 },
});
