/*
 * Fixes the look of the general product carousel for use inside the added-to-bag sheet. The caller
 * supplies the products, the texts, the cross-sell type and the two callbacks.
 */
import { StyleSheet } from 'react-native';
import {
  QMProductCarousel,
  type QMProductCarouselProps,
} from '@/features/tiles/Recommendations/QMProductCarousel';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

type Props = Pick<
  QMProductCarouselProps,
  'itemsData' | 'headerTitle' | 'accessibilityLabel' | 'xSellType' | 'clearTimer' | 'dismissModal'
>;

export function AddedToCartModalCarousel(props: Props) {
  // The caller's props are spread first, so the fixed ones after them win.
  return (
    <QMProductCarousel
      {...props}
      carouselItemWidth={155}
      hidePageIndicator={false}
      showCarouselMask={false}
      titleInfoLocation="under_image"
      showBrandInfo={false}
      showAdditionalInfo={false}
      productFindingMethod="cross-sell"
      containerStyle={styles.container}
      headerStyle={styles.header}
      tileStyle={styles.tile}
      imageStyle={styles.image}
    />
  );
}

/**
 * The tile is 15 points narrower than the carouselItemWidth of 155 set above, so the two widths
 * should change together.
 */
const styles = StyleSheet.create({
  container: { paddingTop: 20, borderTopWidth: 1, borderTopColor: palette.dividerPrimary },
  header: { fontSize: textSize.sheetTitle, lineHeight: 24, marginBottom: 12 },
  tile: { width: 140 },
  image: { height: 175 },
});
