/*
 * Turns a product's media list into a gallery with zoom, a play button and a try-on button. The
 * list is split into picture addresses and one video; the addresses feed either the vertical or
 * the horizontal carousel, and both draw their pages with the same function. Pressing a page
 * stores its address in state, which mounts the zoom view until that state is cleared. One
 * animated value, driven by the list, fades in the horizontal page indicator and the play button.
 */
import { useMemo, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import {
  imageCarouselEngagementAnalyticsEvent,
  pdpImageZoomAnalyticsEvent,
} from '@/analytics/events/product';
import type { NormalizedProduct, ProductImage } from '@/commerce/records/product';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import { getHeroMedia, getZoomOrder } from './heroMedia';
import { DEFAULT_CUSTOM_CAROUSEL_IMAGE_RATIO, HERO_TOP_OFFSET } from './heroSizes';
import { MediaCarousel } from './MediaCarousel';
import { PlayButton } from './PlayButton';
import { SnapARButton } from './SnapARButton';
import { segmentStyles } from './segmentStyles';
import { PaginationType } from './types';
import { useHeroIntro } from './useHeroIntro';
import { ZoomModal } from './ZoomModal';

export interface CustomCarouselProps {
  /** In display order; absent until the page has worked the list out. */
  items?: ProductImage[];
  /** "vertical" pages vertically. */
  carouseLayout?: string;
  /**
   * Read by the horizontal layout only; the vertical one draws its own dots.
   */
  paginationType?: PaginationType;
  height?: number;
  /** Used when there is no `height`. */
  imageRatio?: number;
  /**
   * Without it no engagement or zoom events are sent, and the try-on button gets no text.
   */
  productData?: NormalizedProduct;
  /**
   * The play button is drawn only if this is given and the list holds a video.
   */
  handlePlayVideo?: (video: ProductImage) => void;
  /** Gets the address, without its query, of a picture that failed to load. */
  removeErrorPhotograph?: (uri: string) => void;
  /**
   * Passed to the image of each page, so it can run several times for one gallery.
   */
  onLoadEnd?: () => void;
  onIntroEnd?: () => void;
  /** The lens of the try-on camera. */
  snapSKU?: string;
  /**
   * A press is still reported; only the zoom view stays shut.
   */
  disableZoomEffect?: boolean;
  hideModalClose?: boolean;
  /** Draws the pages as empty boxes. */
  isGhostCarousel?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
  styleDots?: StyleProp<ViewStyle>;
  styleDotsModal?: StyleProp<ViewStyle>;
  styleDotActive?: StyleProp<ViewStyle>;
}

// By position, a page keeps its picture until the next colour's has loaded.
const keyByPosition = (_uri: string, index: number) => String(index);

/**
 * The index counts from 0, so index 0 of 3 pages reads "1/3".
 */
const renderPageNumber = (index: number, count: number) => (
  <Text style={styles.pageNumber}>{`${index + 1}/${count}`}</Text>
);

/** The hero of a product page: its pictures, with zoom, video and try-on camera. */
export function CustomCarousel(props: CustomCarouselProps) {
  const { items, productData, snapSKU, handlePlayVideo, styleDots, styleDotActive } = props;
  // The ratio has to come first, because the default height uses it: a screen 400 wide gives 400 ×
  // 1.244 = 497.6.
  const { imageRatio = DEFAULT_CUSTOM_CAROUSEL_IMAGE_RATIO, height = SCREEN_WIDTH * imageRatio } = props;
  const { imageSet, video } = useMemo(() => getHeroMedia(items ?? []), [items]);
  // The hook gets the list itself, not the empty fallback used above, since an absent list must
  // keep the intro waiting while an empty one ends it. It also has to run before the early return
  // below, to keep the order of hooks the same in each render.
  const intro = useHeroIntro(items, props.onIntroEnd);
  // Holds the address rather than the position, so the choice survives a change in the list. If
  // that picture has gone, the zoom view shows the list in its usual order.
  const [zoomedImage, setZoomedImage] = useState<string>();
  // Without a picture the page keeps its place.
  if (imageSet.length === 0) return <View style={[styles.hero, { height }, props.styleContainer]} />;

  // An index outside the list gives an undefined address, which is dropped here.
  const reportEngagement = (uri?: string) => {
    if (productData && uri) imageCarouselEngagementAnalyticsEvent(productData, uri);
  };

  const openZoom = (uri: string) => {
    if (productData) pdpImageZoomAnalyticsEvent(productData, uri);
    if (!props.disableZoomEffect) setZoomedImage(uri);
  };

  const pageSize = { width: SCREEN_WIDTH, height };
  // The spoken position is found by looking the address up, so it relies on addresses being
  // distinct: the second of three reads as 2 of 3. A failed picture is reported with everything
  // from the "?" on cut off, the form in which the owner of the list compares addresses.
  const renderPage = ({ item: uri }: { item: string }) =>
    props.isGhostCarousel ? (
      <View style={pageSize} />
    ) : (
      <Pressable
        role="button"
        aria-label={string(keys.accessibilityLabels.expandProductImage)}
        accessibilityHint={string(keys.accessibilityLabels.carouselPosition, {
          currentItem: imageSet.indexOf(uri) + 1,
          totalItems: imageSet.length,
        })}
        onPress={() => openZoom(uri)}
      >
        <Image
          source={uri}
          contentFit="cover"
          onError={() => props.removeErrorPhotograph?.(uri.replace(/\?.*/, ''))}
          onLoadEnd={props.onLoadEnd}
          style={pageSize}
        />
      </Pressable>
    );

  // The buttons come after the carousel so that they lie on top of it. The zoom view is mounted
  // afresh for each opening, which makes it start at the pressed picture.
  return (
    <View style={[styles.hero, props.styleContainer]}>
      {props.carouseLayout === 'vertical' ? (
        <MediaCarousel
          imageHeight={height}
          imageSet={imageSet}
          renderItem={renderPage}
          onSlideChange={({ index }) => reportEngagement(imageSet[index])}
        />
      ) : (
        <MultiCarousel
          data={imageSet}
          itemsPerPage={1}
          itemWidth={SCREEN_WIDTH}
          keyExtractor={keyByPosition}
          renderItem={renderPage}
          onSlideChange={({ nextIndex }) => reportEngagement(imageSet[nextIndex])}
          renderPageIndicator={props.paginationType === PaginationType.Numbers ? renderPageNumber : undefined}
          pageIndicatorStyle={[segmentStyles.bar, { opacity: intro }]}
          dotStyle={[segmentStyles.segment, styleDots]}
          dotActiveStyle={[segmentStyles.activeSegment, styleDotActive]}
        />
      )}
      {video && handlePlayVideo && <PlayButton intro={intro} onPress={() => handlePlayVideo(video)} />}
      {!!snapSKU && <SnapARButton snapSKU={snapSKU} arButtonText={productData?.c_ARDisplayText} />}
      {zoomedImage !== undefined && (
        <ZoomModal
          imageSet={getZoomOrder(imageSet, zoomedImage)}
          hideClose={props.hideModalClose}
          dotStyle={[styleDots, props.styleDotsModal]}
          dotActiveStyle={styleDotActive}
          onImageShown={reportEngagement}
          onClose={() => setZoomedImage(undefined)}
        />
      )}
    </View>
  );
}

/**
 * The offset moves the hero up by 10 on screens at least 870 high without moving what follows it.
 * The container style from the props comes later in the list and can override these values.
 */
const styles = StyleSheet.create({
  hero: {
    top: HERO_TOP_OFFSET,
    width: SCREEN_WIDTH,
    marginBottom: 20,
    backgroundColor: palette.imageBackground,
  },
  pageNumber: {
    paddingTop: 2,
    paddingHorizontal: 20,
    fontFamily: fontText,
    fontSize: textSize.lead,
    lineHeight: 18,
    letterSpacing: 0.5,
    textAlign: 'right',
    color: palette.textPrimary,
    backgroundColor: palette.systemBackgroundPrimary,
  },
});
