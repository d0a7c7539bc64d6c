/*
 * Sets the top bar over a notice for a withdrawn product, or else over what `ReadState` makes of
 * the load, which ends in the body chosen by `ProductBody`. The product comes from outside in
 * `load`, while the scroll position is held here: the body reports it, and the bar turns it into a
 * background and the colour of its buttons.
 */
import { type ReactNode, useState } from 'react';
import { isMissing } from '@/commerce/client/errors';
import { ReadState } from '@/components/ReadState/ReadState';
import { PDPComponent } from '@/features/product/ProductPage/PDPComponent';
import type { PDPComponentProps, ProductPageOptions } from '@/features/product/ProductPage/types';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { TAMSEL_PIP_PRIORITIZE_IMAGE_TYPE } from '@/foundation/constants/images';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { LazyBody } from './LazyBody';
import { OPAQUE_OFFSET, ProductTopBar } from './ProductTopBar';
import { isAmountProduct } from './productKinds';
import type { ProductLoad } from './useInitPDP';

function ProductBody({ placeholder, ...props }: PDPComponentProps & { placeholder?: ReactNode }) {
  const { originalProduct: product } = props;
  // A custom home page goes before an amount page when a product is both. With neither, this is
  // false and the common body is drawn.
  const lazyKind = (product.isCustomHomePDP && 'home') || (isAmountProduct(product) && 'amount');
  if (lazyKind) return <LazyBody {...props} kind={lazyKind} placeholder={placeholder} />;

  // The lazy bodies above get the prop as it came; here the `tamsel` entry puts a constant in its
  // place.
  const leadingImageType = getBrandObject<string | undefined>({
    vevozadurodu: props.heroCarouselPrioritizeImageType,
    tamsel: TAMSEL_PIP_PRIORITIZE_IMAGE_TYPE,
  });
  return <PDPComponent {...props} heroCarouselPrioritizeImageType={leadingImageType} />;
}

interface Props extends ProductPageOptions {
  load: ProductLoad;
  /** Shown while the product loads. */
  placeholder?: ReactNode;
  /** Called by the back button in place of leaving the screen. */
  headerBackButtonHandler?: () => void;
}

/** What the product screen and the overlay have in common: the top bar, over the body for the kind of product. */
export function ProductPage({ load, placeholder, headerBackButtonHandler, ...options }: Props) {
  // `loaded` still holds an `originalProduct` that may be undefined, so the one from `ReadState`
  // is set after the spread.
  const { read, ...loaded } = load;
  const { originalProduct } = load;
  const scrollY = useAnimatedValue(0);
  const [isPastPicture, setIsPastPicture] = useState(false);
  // Gift cards and donations open on a dark picture.
  const hasDarkPicture = Boolean(originalProduct && isAmountProduct(originalProduct));

  const handleScroll: PDPComponentProps['onScrollEvent'] = ({ nativeEvent: { contentOffset } }) => {
    // At 350 the buttons are still light, and just past it they turn. Other products skip this
    // state, so scrolling them does not render the page again.
    if (hasDarkPicture) setIsPastPicture(contentOffset.y > OPAQUE_OFFSET);
    scrollY.setValue(contentOffset.y);
  };

  // The bar is outside the branches, so the way back stays while loading and after a failure.
  return (
    <>
      <ProductTopBar
        scrollY={scrollY}
        inverseTopBar={hasDarkPicture && !isPastPicture}
        fadesIn={options.fromAnimatedScreen}
        headerBackButtonHandler={headerBackButtonHandler}
      />
      {isMissing(read.error) ? (
        <PageNotice message={string(keys.pdp.withdrawn)} />
      ) : (
        <ReadState read={read} ghost={placeholder}>
          {({ product }) => (
            <ProductBody
              {...options}
              {...loaded}
              originalProduct={product}
              placeholder={placeholder}
              onScrollEvent={handleScroll}
            />
          )}
        </ReadState>
      )}
    </>
  );
}
