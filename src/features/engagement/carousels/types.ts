import type { ViewStyle } from 'react-native';
import type { BackgroundImage, InboxBlock } from '@/commerce/records/engagement';
import type { EngagementCarouselItemProps } from './frame/EngagementCarouselItem';
import type { TimerOptions } from './indicators/types';

/** A block that is drawn as a slide. */
export interface CarouselItem extends InboxBlock {
  accessibilityLabel?: string;
  tabValue?: string;
  paginationTag?: string;
  /** Set on the answers of a quiz. */
  quizName?: string;
  /** What the product page preselects, for a slide that opens one. */
  productVariantId?: string;
  productColorValue?: string;
  c_CategoryCode?: string;
  containerBackgroundImage?: BackgroundImage | null;
}

type SlideOptions = Pick<
  EngagementCarouselItemProps,
  'onPressItem' | 'useAnimatedEngagementScreen' | 'productFindingMethod' | 'xSellType'
>;

/** Each kind of carousel reads some of these. */
export interface CarouselOptions extends SlideOptions {
  showHeader?: boolean;
  headerValue?: string | null;
  /** The colour of the header, the counter, the indicator and the tabs. */
  headerColor?: string;
  /** Shows the counter. */
  pageIndicator?: boolean;
  /** One of `Indicators`. */
  progressIndicator?: string;
  footerPagination?: boolean;
  /** A slide's texts stand under its picture. */
  textBelow?: boolean;
  smallStacked?: boolean;
  indent?: number;
  customStyle?: { bar?: ViewStyle; knob?: ViewStyle };
  autoplayConfig?: { autoplay?: boolean } & Pick<TimerOptions, 'autoplayDelay' | 'autoplayInterval' | 'loop'>;
  handlePressCarouselItem?: (item: CarouselItem) => void;
}

export interface CarouselProps<Item = CarouselItem> {
  id?: string;
  items?: readonly Item[];
  /** The engagement tab that the carousel is on. */
  tab?: string;
  size?: string | null;
  autoplay?: boolean;
  loop?: boolean;
  containerStyle?: ViewStyle;
  options?: CarouselOptions;
}
