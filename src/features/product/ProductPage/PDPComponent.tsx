import { useState } from 'react';
import { View } from 'react-native';
import { pdpVideoClickAnalyticsEvent } from '@/analytics/events/product';
import type { ProductImage } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { AddedToCartModal } from '@/features/tiles/AddedToCart/AddedToCartModal';
import { PersonalizationCta } from './bars/PersonalizationCta';
import { PDPContent } from './content/PDPContent';
import { PDPFooterCta } from './footer/PDPFooterCta';
import { HeaderScrollView } from './hero/HeaderScrollView';
import { PDPHero } from './hero/PDPHero';
import { PDPVideo } from './hero/PDPVideo';
import { OptionSelectors } from './options/OptionSelectors';
import { SwatchesModal } from './options/SwatchesModal';
import { pdpStyles } from './pdpStyles';
import { ShareModal } from './share/ShareModal';
import { useScreenshotShare } from './share/useScreenshotShare';
import type { PDPComponentProps } from './types';
import { type PDPModel, usePDP } from './usePDP';

function Footer({ page, isInSheet }: { page: PDPModel; isInSheet?: boolean }) {
  const { selection, bag, outOfStock, wishlist } = page;
  return (
    <PDPFooterCta
      {...selection}
      {...outOfStock}
      enableCustomizationCtaText
      isAddingToCart={bag.isAddingToCart}
      onClickCta={bag.handlePressAddToCart}
      onRefreshOriginalProduct={page.onRefreshOriginalProduct}
      wishlistIcon={wishlist.wishlistIcon}
      wishlistActionInProgress={wishlist.wishlistActionInProgress}
      handleClickWishlistCta={wishlist.handleClickWishlistCtaPDP}
      containerStyles={isInSheet && pdpStyles.footerInSheet}
    />
  );
}

/** The body of the standard product page. */
export function PDPComponent(props: PDPComponentProps) {
  const page = usePDP(props);
  const { selection, sheet, bag, lookProducts } = page;
  const { selectedProduct } = selection;
  const { showShareModal, onCloseModal } = useScreenshotShare(props.componentId);
  const [shareAnimationState, setShareAnimationState] = useState(false);
  const [videoItem, setVideoItem] = useState<ProductImage>();
  // In the overlay, nothing is built below the hero while its pictures still move.
  const [onPlayIconAnimationEnd, setOnPlayIconAnimationEnd] = useState(!props.fromAnimatedScreen);

  const handlePlayVideo = (video: ProductImage) => {
    pdpVideoClickAnalyticsEvent(selectedProduct);
    setVideoItem(video);
  };

  return (
    <View style={[pdpStyles.rootWrapper, shareAnimationState && pdpStyles.aboveTopBar]}>
      <HeaderScrollView
        ref={page.scroll.frame}
        bounces={false}
        contentInsetAdjustmentBehavior="never"
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        onScroll={props.onScrollEvent}
        fixedForegroundHeight={page.heroHeight}
        fixedForeground={
          <PDPHero
            page={page}
            handlePlayVideo={handlePlayVideo}
            onIntroEnd={() => setOnPlayIconAnimationEnd(true)}
          />
        }
      >
        {onPlayIconAnimationEnd && <PDPContent page={page} />}
      </HeaderScrollView>
      <Footer page={page} />
      {videoItem && <PDPVideo videoItem={videoItem} handleStopVideo={() => setVideoItem(undefined)} />}
      <SwatchesModal {...sheet} footer={<Footer page={page} isInSheet />}>
        <OptionSelectors page={page} />
        <PersonalizationCta
          selection={selection}
          askForSize={page.askForSize}
          closeSwatchModal={sheet.closeModal}
        />
      </SwatchesModal>
      <AddedToCartModal
        isOpen={Boolean(bag.addedLine) && !sheet.isOnScreen}
        item={bag.addedLine}
        completeTheLookProducts={lookProducts.length > 0 ? lookProducts : undefined}
        ymalPreferences={page.ymal}
        closeModal={bag.clearAddedLine}
      />
      <ShareModal
        {...page.wishlist}
        isPDP
        showModal={showShareModal}
        onCloseModal={onCloseModal}
        product={selectedProduct}
        variant={selection.selectedVariant}
        defaultColor={selection.selectedOptions?.[OptionIDs.colorname]}
        setShareAnimationState={setShareAnimationState}
      />
    </View>
  );
}
