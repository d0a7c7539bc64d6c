/*
 * Fills the similar items sheet, either with a compact version of the product carousel or with a
 * message when there are no products. The caller owns the visibility of the sheet, and setModal is
 * how this component changes it.
 */
import { StyleSheet } from 'react-native';
import { ModalBody } from '@/components/HalfSheetModal/modalParts';
import { keys, string } from '@/foundation/i18n/i18n';
import { heightPercentage } from '@/foundation/theme/percentages';
import { QMProductCarousel, type QMProductCarouselProps } from './QMProductCarousel';

interface Props extends Pick<QMProductCarouselProps, 'itemsData' | 'accessibilityLabel' | 'xSellType'> {
  /**
   * Gets false when the carousel dismisses its modal, and true from the back button handler, which
   * brings the sheet back.
   */
  setModal: (isVisible: boolean) => void;
}

export function SimilarItemsCarousel({ setModal, ...props }: Props) {
  // Needed here because QMProductCarousel draws nothing for an empty list, which would leave the
  // sheet blank.
  if (!props.itemsData?.length)
    return <ModalBody style={styles.none}>{string(keys.pdp.noSimilarItems)}</ModalBody>;
  return (
    <QMProductCarousel
      {...props}
      headerTitle={string(keys.pdp.similarItems)}
      carouselItemWidth={170}
      hidePageIndicator={false}
      showCarouselMask={false}
      titleInfoLocation="under_image"
      showBrandInfo={false}
      showAdditionalInfo={false}
      similarItemCarousel
      tileStyle={styles.tile}
      imageStyle={styles.image}
      buttonStyle={styles.button}
      productFindingMethod="cross-sell"
      dismissModal={() => setModal(false)}
      navBackButtonHandler={() => setModal(true)}
    />
  );
}

/**
 * A tile of 155 in a carousel item of 170 leaves a gap of 15.
 */
const styles = StyleSheet.create({
  none: { marginTop: 30, marginHorizontal: 40 },
  tile: { width: 155, minHeight: heightPercentage(40) },
  image: { height: 200 },
  button: { width: 100 },
});
