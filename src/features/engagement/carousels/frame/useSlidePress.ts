import { useContext } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { generalCarouselClickEvent } from '@/analytics/events/engagement';
import { getPressedCorner, withProductPagePreset } from '@/features/engagement/AnimatedScreen/pressedImage';
import { useOpenStory } from '@/features/engagement/actions/useOpenStory';
import type { CarouselItem } from '@/features/engagement/carousels/types';
import { EngagementContext } from '@/features/engagement/renderer/EngagementContext';
import { AnimatedScreenContext } from '@/features/tiles/AnimatedScreenContext';
import { keys, string } from '@/foundation/i18n/i18n';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { reportSlidePress } from './reportSlidePress';
import { useReportScreenView } from './useReportScreenView';

export interface SlidePressProps {
  item: CarouselItem;
  /** Some carousels have events of their own. */
  parentCarouselId?: string;
  /** The engagement tab that the carousel is on. */
  tab?: string;
  /** Called on every press. */
  handlePressItem?: (item: CarouselItem) => void;
  /** Called on a press that does not open the overlay. */
  onPressItem?: (item: CarouselItem) => void;
  /** The item is a product, which opens in the overlay. */
  useAnimatedEngagementScreen?: boolean;
  productFindingMethod?: string;
  xSellType?: string;
}

/** The item's story, unless it has an action that goes first. */
const storyOf = ({ story, actions }: CarouselItem) =>
  !actions?.type || actions.type === 'story' ? story : undefined;

/** A slide's press handler, which is also told the size of the slide's picture. */
export function useSlidePress({ item, tab, productFindingMethod, xSellType, ...props }: SlidePressProps) {
  const { handleAction } = useContext(EngagementContext);
  const { openProduct } = useContext(AnimatedScreenContext);
  const openStory = useOpenStory();
  const reportScreenView = useReportScreenView();

  return (event: GestureResponderEvent, imageDims: { width: number; height: number }) => {
    const { id, name, source, actions } = item;
    const story = storyOf(item);
    reportSlidePress(item, props.parentCarouselId);
    if (tab === 'brands') reportScreenView('Brands', 'dlp');
    if (tab === 'featured' && story) reportScreenView('Story Content', 'appcontent');
    void generalCarouselClickEvent(id);

    props.handlePressItem?.(item);
    if (props.useAnimatedEngagementScreen && imageDims.width && imageDims.height && source?.uri && id) {
      openProduct({
        item,
        productId: id,
        image: { uri: withProductPagePreset(source.uri) },
        imageDims,
        imagePosition: getPressedCorner(event.nativeEvent),
        preselectedProductData: {
          variantId: item.productVariantId,
          colorValue: item.productColorValue,
          productFindingMethod,
          xSellType,
        },
      });
    } else {
      props.onPressItem?.(item);
    }

    if (story?.html) handleAction({ type: 'blog-url', value: story.html.link });
    else if (story)
      void openStory(id, {
        json: story,
        name,
        dynaaction: Dynatrace.enterAutoAction(string(keys.dtCustomActions.discoveryStory)),
      });
    else if (actions?.type) handleAction(actions);
  };
}
