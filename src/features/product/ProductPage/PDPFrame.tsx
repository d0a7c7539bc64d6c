import { type ReactNode, useCallback, useState } from 'react';
import { Animated, View } from 'react-native';
import { pdpVideoClickAnalyticsEvent } from '@/analytics/events/product';
import type { CartItem } from '@/commerce/records/cart';
import type { ProductImage } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { AddedToCartModal } from '@/features/tiles/AddedToCart/AddedToCartModal';
import { useRecommendations } from '@/features/tiles/Recommendations/useRecommendations';
import { AnimationDuration } from '@/foundation/constants/timing';
import { useFadeIn } from '@/foundation/hooks/useFadeIn';
import { useLookProducts, useYmalPreferences } from './content/relatedLists';
import { HeaderScrollView } from './hero/HeaderScrollView';
import { PDPHero } from './hero/PDPHero';
import { PDPVideo } from './hero/PDPVideo';
import { pdpStyles } from './pdpStyles';
import { ShareModal } from './share/ShareModal';
import { useScreenshotShare } from './share/useScreenshotShare';
import type { PDPFrameModel } from './usePDPFrame';

const RISE = 40;

/** The content rises and fades in when it is first drawn. */
function Entrance({ children }: { children: ReactNode }) {
  const opacity = useFadeIn(AnimationDuration.Medium);
  const [translateY] = useState(() => opacity.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] }));
  return (
    <Animated.View testID="product-content" style={{ opacity, transform: [{ translateY }] }}>
      {children}
    </Animated.View>
  );
}

interface AddedSheetProps {
  page: PDPFrameModel;
  /** Each new one opens the sheet. */
  addedLine?: CartItem;
}

/** Asks for its products as the page opens. What it was closed for is its own to know: the page would be drawn anew for it. */
function AddedSheet({ page, addedLine }: AddedSheetProps) {
  const [closedLine, setClosedLine] = useState<CartItem>();
  const isOpen = addedLine !== undefined && addedLine !== closedLine;
  const lookProducts = useLookProducts(page.selection.selectedProduct.c_lookProductIDs, isOpen);
  const ymal = useYmalPreferences(page, isOpen);
  // Asks for the recommendations that the page's carousel shows as well, which is drawn later.
  useRecommendations({ ...ymal, recommenderKey: 'PDP', disableUpdatingProducts: page.fromAnimatedScreen });
  return (
    <AddedToCartModal
      isOpen={isOpen}
      item={addedLine}
      completeTheLookProducts={lookProducts.length > 0 ? lookProducts : undefined}
      ymalPreferences={ymal}
      closeModal={() => setClosedLine(addedLine)}
    />
  );
}

interface Props extends AddedSheetProps {
  images: ProductImage[];
  /** The lens of the try-on camera. */
  snapSKU?: string;
  /** What follows the hero. */
  children: ReactNode;
  /** See `HeaderScrollView`. */
  farContent: ReactNode;
  footer: ReactNode;
}

/** The hero, the scrolling content and the sheets that the standard page and the home-goods page share. */
export function PDPFrame({ page, images, snapSKU, children, farContent, footer, ...added }: Props) {
  const { selectedProduct, selectedVariant, selectedOptions } = page.selection;
  const { showShareModal, onCloseModal } = useScreenshotShare();
  const [shareAnimationState, setShareAnimationState] = useState(false);
  const [videoItem, setVideoItem] = useState<ProductImage>();
  // In the overlay, nothing is built below the hero while its pictures still move.
  const [onPlayIconAnimationEnd, setOnPlayIconAnimationEnd] = useState(!page.fromAnimatedScreen);

  // They stay the same, so that what comes up below the hero does not draw it anew.
  const showContent = useCallback(() => setOnPlayIconAnimationEnd(true), []);
  const handlePlayVideo = useCallback(
    (video: ProductImage) => {
      pdpVideoClickAnalyticsEvent(selectedProduct);
      setVideoItem(video);
    },
    [selectedProduct],
  );

  return (
    <View style={[pdpStyles.rootWrapper, shareAnimationState && pdpStyles.aboveTopBar]}>
      <HeaderScrollView
        ref={page.scroll.frame}
        coveredTop={page.scroll.barHeight}
        bounces={false}
        contentInsetAdjustmentBehavior="never"
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        onScroll={page.onScrollEvent}
        farContent={onPlayIconAnimationEnd && farContent}
        fixedForegroundHeight={page.heroHeight}
        fixedForeground={
          <PDPHero
            page={page}
            images={images}
            snapSKU={snapSKU}
            handlePlayVideo={handlePlayVideo}
            onIntroEnd={showContent}
          />
        }
      >
        {onPlayIconAnimationEnd && <Entrance>{children}</Entrance>}
      </HeaderScrollView>
      {footer}
      {videoItem && <PDPVideo videoItem={videoItem} handleStopVideo={() => setVideoItem(undefined)} />}
      <AddedSheet {...added} page={page} />
      <ShareModal
        {...page.wishlist}
        isPDP
        showModal={showShareModal}
        onCloseModal={onCloseModal}
        product={selectedProduct}
        variant={selectedVariant}
        defaultColor={selectedOptions?.[OptionIDs.colorname]}
        setShareAnimationState={setShareAnimationState}
      />
    </View>
  );
}
