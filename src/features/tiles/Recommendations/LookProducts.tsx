/*
 * Shows the products that complete a look, four to a page, behind a feature switch. The list is
 * cut into pages on each render, the chosen page is fitted to them, and the pager and the rows
 * both work from the result. A press on a row opens the product as a cross-sell after a debounce,
 * while the bag button goes to the designer or the plain product page at once.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { useOpenProduct } from '@/features/tiles/useOpenProduct';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { toProduct } from '@/foundation/destinations/product';
import { Features } from '@/foundation/features/types';
import { withFeature } from '@/foundation/features/withFeature';
import { useDebouncedOpening } from '@/foundation/hooks/useDebouncedOpening';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { getElementsByNumberGroup } from '@/foundation/utils/lists';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { clampPage } from '@/qvcomponents/MultiCarousel/paging';
import { LookPager } from './LookPager';
import { LookProductRow } from './LookProductRow';
import { GUTTER, sectionStyles } from './sectionStyles';

const PAGE_SIZE = 4;

interface Props {
  lookProducts: NormalizedProduct[];
}

const LookProductsComponent = memo(function LookProductsComponent({ lookProducts }: Props) {
  const navigator = useNavigator();
  const { openDesigner } = useOpenCYOInWebView();
  const openProduct = useDebouncedOpening(
    useOpenProduct({ productFindingMethod: 'cross-sell', xSellType: 'CTL' }),
    CTA_DEBOUNCE_TIMEOUT,
  );
  // Holds the last request, which may lie beyond the pages of a list that has since become
  // shorter. Draw from page below, not from this.
  const [chosenPage, setChosenPage] = useState(0);
  // Nine products give groups of 4, 4 and 1.
  const pages = getElementsByNumberGroup(lookProducts, PAGE_SIZE);
  // With page 2 chosen and the list cut to two products, one page is left and this becomes 0. The
  // pager counts from the fitted value, so its next step starts from what is on screen.
  const page = clampPage(chosenPage, pages.length);
  const title = string(keys.pdp.completeTheLook);

  // The shopper has a size to choose first, so nothing is added from here.
  const goOnToBuy = (product: NormalizedProduct) => {
    // A truthy answer means the designer has taken the product, so the product page must not open
    // as well.
    if (!openDesigner(product)) void navigator.open(...toProduct(product.id));
  };

  // An empty list draws nothing, not even the heading. The return has to stay below the hooks,
  // which must run in the same order on each render.
  if (pages.length === 0) return null;
  return (
    <View role="region" aria-label={title} style={[sectionStyles.section, styles.section]}>
      <View style={styles.header}>
        <BrandText
          role="heading"
          maxFontSizeMultiplier={maxGrowth.title}
          style={[sectionStyles.title, styles.title]}
        >
          {title}
        </BrandText>
        <LookPager page={page} pageCount={pages.length} onChange={setChosenPage} />
      </View>
      <View style={styles.rows}>
        {pages[page]?.map((product) => (
          <LookProductRow
            key={product.id}
            product={product}
            onPress={openProduct}
            onPressAddToBag={goOnToBuy}
          />
        ))}
      </View>
    </View>
  );
});

export const LookProducts = withFeature(LookProductsComponent, Features.COMPLETE_THE_LOOK);

const styles = StyleSheet.create({
  section: { paddingHorizontal: GUTTER, gap: 20 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  title: { flex: 1 },
  rows: { gap: 30 },
});
