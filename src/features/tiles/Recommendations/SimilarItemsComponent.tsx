/*
 * Shows a button that opens a sheet with similar products, and falls back on what the page
 * recommends. Opening the sheet enables the query; its data, error and refetch go to ReadState,
 * which gets the function that draws the list. An empty list is the sign to use the
 * recommendations instead. The carousel inside receives the setter of the visibility, so it can
 * close the sheet and bring it back.
 */
import { useQuery } from '@tanstack/react-query';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchSimilarProducts } from '@/commerce/recommendations/fetchSimilarProducts';
import type { NormalizedProduct } from '@/commerce/records/product';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { Spinner } from '@/components/Loading/Spinner';
import { ReadState } from '@/components/ReadState/ReadState';
import { keys, string } from '@/foundation/i18n/i18n';
import { SimilarItemsCarousel } from './SimilarItemsCarousel';
import { GUTTER } from './sectionStyles';
import type { YmalPreferences } from './types';
import { usePageRecommendations } from './useRecommendations';

interface Props {
  productId: string;
  ymal?: YmalPreferences;
}

/** Offers other products in place of one that cannot be bought. */
export const SimilarItemsComponent = memo(function SimilarItemsComponent({ productId, ymal }: Props) {
  // Drives both the sheet and the query: while it is false, nothing is requested on its own.
  const [isVisible, setVisible] = useState(false);
  // Read outside the query, because it decides below whether an error is shown or covered up.
  const recommended = usePageRecommendations(ymal);
  const { data, error, refetch } = useQuery({
    queryKey: ['similarProducts', productId],
    // The product's id is part of the key, so each product keeps its own cached list.
    queryFn: () => fetchSimilarProducts(productId),
    // Asked for at every opening. The last list stays until the next one arrives.
    enabled: isVisible,
    staleTime: 0,
  });
  // What the page recommends stands in when nothing similar is found, or can be.
  const similarProducts = data ?? (error && recommended?.length ? [] : undefined);
  const title = string(keys.pdp.similarItems);

  // A list with products is shown as it is. An empty one, whether answered by the service or put
  // in place of an error, leads to the recommendations, and if those are missing too,
  // SimilarItemsCarousel shows its message. An error without recommendations never becomes an
  // empty list: the data stays undefined and the error goes to ReadState. Each branch sets its own
  // xSellType and label, so an opened product is reported under the list it came from.
  const renderOffer = (similar: NormalizedProduct[]) =>
    similar.length > 0 ? (
      <SimilarItemsCarousel
        itemsData={similar}
        xSellType="SimilarItems"
        accessibilityLabel={string(keys.accessibilityLabels.similarItemProductImage)}
        setModal={setVisible}
      />
    ) : (
      <SimilarItemsCarousel
        itemsData={recommended}
        xSellType="YMAL"
        accessibilityLabel={string(keys.accessibilityLabels.recommendedProductImage)}
        setModal={setVisible}
      />
    );

  return (
    <View style={styles.container}>
      <CTAButton type={CTAButtonTypes.secondary} text={title} handleOnPress={() => setVisible(true)} />
      <HalfSheetModal
        isVisible={isVisible}
        accessibilityLabel={title}
        onCloseModal={() => setVisible(false)}
        mainContentStyles={styles.sheet}
      >
        <ReadState
          read={{ data: similarProducts, error, refetch }}
          ghost={<Spinner label={title} style={styles.spinner} />}
        >
          {renderOffer}
        </ReadState>
      </HalfSheetModal>
    </View>
  );
});

/**
 * Stretching gives the content the full width of the sheet.
 */
const styles = StyleSheet.create({
  container: { paddingHorizontal: GUTTER, paddingBottom: 20 },
  sheet: { alignItems: 'stretch' },
  // About the height of the carousel, so that the sheet does not jump when it arrives.
  spinner: { height: 380 },
});
