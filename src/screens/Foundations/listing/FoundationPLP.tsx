/*
 * Builds the listing block: one preview with a bare image carousel and one with a full product
 * tile. The tile runs the sample document through the same kind of normalised product that it
 * takes as its item, and a button under it starts the peek animation. The tile's links are
 * stubbed, so a press on it opens no product page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { InfiniteSwipeCarousel } from '@/components/InfiniteSwipeCarousel/InfiniteSwipeCarousel';
import { ProductIndexGridItemComponent } from '@/features/tiles/ProductTile/ProductIndexGridItemComponent';
import { styles as tileStyles } from '@/features/tiles/ProductTile/productTileStyles';
import { imgQueryParams } from '@/foundation/constants/images';
import { keys, string } from '@/foundation/i18n/i18n';
import { doNothing } from '@/foundation/utils/noop';
import { PreviewButton } from '@/screens/Foundations/PreviewButton';
import { Section } from '@/screens/Foundations/Section';
import { imageAddress, plpProductCardData } from './plpProductCardData';

const texts = keys.foundations.plp;

/**
 * The column below takes its width from here as well, which keeps the animation button as wide as
 * the tile.
 */
const TILE = { width: 195, height: 242 };

const imageUris = [
  imageAddress('100002', 'alternate10') + imgQueryParams.zuZir,
  imageAddress('100002', 'lifestyle') + imgQueryParams.zuZir,
  imageAddress('100003', 'alternate1'),
  imageAddress('100005', 'alternate1'),
];
/**
 * Built once at module level, so the carousel gets the same array on each render.
 */
const images = imageUris.map((uri) => ({ uri }));

const ImageOnly = () => <InfiniteSwipeCarousel data={images} itemDimensions={tileStyles.productItemImage} />;

/**
 * The tile's prop is a function that gives back a handler, so the stub returns doNothing instead
 * of being doNothing.
 */
const openNothing = () => doNothing;

function PlpItem() {
  // The initialiser function makes the normaliser run when the sample mounts, not on each later
  // render.
  const [product] = useState(() => productNormalizer(plpProductCardData));
  // A press sets this to true, the tile renders with it, and the effect then sets it back. Left at
  // true, a second press would change nothing and cause no render.
  const [triggerPeek, setTriggerPeek] = useState(false);

  // The tile peeks when the trigger turns true, so it is put back for the next press.
  useEffect(() => {
    if (triggerPeek) setTriggerPeek(false);
  }, [triggerPeek]);

  return (
    <View style={styles.column}>
      <ProductIndexGridItemComponent
        item={product}
        gridItemDimensions={TILE}
        plpItemsCanPeek
        plpItemsTriggerPeek={triggerPeek}
        openProductDetailsPage={openNothing}
      />
      <CTAButton
        type={CTAButtonTypes.secondary}
        text="TRIGGER ANIMATION"
        handleOnPress={() => setTriggerPeek(true)}
      />
    </View>
  );
}

export const FoundationPLP = () => (
  <Section title={string(texts.title)} description={string(texts.description)}>
    <PreviewButton title={string(texts.carouselImageOnly)} Sample={ImageOnly} />
    <PreviewButton title={string(texts.PLPItem)} Sample={PlpItem} />
  </Section>
);

const styles = StyleSheet.create({ column: { width: TILE.width } });
