/*
 * Stacks a list of blocks in a column, either in a plain view or on a background picture. It first
 * works out the width of a slide and the source of the background, then passes settings down to
 * the blocks as overrides. The same component serves a page and a carousel, and isCarouselItem
 * picks which background and which sizes apply.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { cdnSwap } from '@/commerce/engagement/cdnSwap';
import type { InboxBlock } from '@/commerce/records/engagement';
import { renderBlocks } from '@/features/engagement/renderer/Block';
import type { ImageFields } from './imageFrame';
import { combinedInsets, mapVerticalAlignment, type Surroundings } from './layout';
import { Picture } from './Picture';

type Background = Pick<ImageFields, 'source' | 'imageStyle' | 'resizeMode'>;

interface ContainerProps extends Surroundings {
  items?: InboxBlock[];
  useBackground?: boolean;
  /** The background where the container lies on a page. */
  backgroundImage?: Background;
  /** The background where the container is a carousel's slide. */
  containerBackgroundImage?: Background | null;
  verticalAlignment?: string;
  quizName?: string;
  isCarouselItem?: boolean;
  spaceBetween?: number;
  carouselType?: string;
}

/** Lays out blocks of any type, on a picture if it has one. */
export function Container(props: ContainerProps) {
  const { items, containerStyle, backgroundImage, isCarouselItem, parentWidth, spaceBetween = 0 } = props;
  // An empty container draws nothing at all, not even its background.
  if (!items?.length) return null;

  const pageSource = cdnSwap(backgroundImage?.source);
  const slideSource = cdnSwap(props.containerBackgroundImage?.source);
  // The gap between slides is taken off the width: 375 with a gap of 10 leaves 365. Without a
  // parent width the slide gets no width of its own.
  const width = parentWidth ? parentWidth - spaceBetween : undefined;
  const slideWidth: ViewStyle | undefined = width
    ? { width, alignSelf: props.carouselType === 'grow' ? 'center' : 'flex-start' }
    : undefined;
  const hasFixedHeight = Boolean(containerStyle?.height);

  // Blocks in a slide without a picture of its own are given the slide's width and images that
  // fill it, in place of their ratio. The conditional spreads leave a key out entirely when it
  // doesn't apply, so it can't override a block's own field with undefined.
  const overrides = {
    quizName: props.quizName,
    cardContainerStyle: combinedInsets(props),
    ...(isCarouselItem &&
      width &&
      !slideSource && { parentWidth: width, useRatio: false, imageStyle: styles.full }),
    ...(hasFixedHeight && { parentHasFixedHeight: true }),
  };
  // Vertical alignment needs spare height to work in, so callers ask for it only where the height
  // is fixed or the slide fills its parent.
  const column = (isAligned: boolean) => (
    <View
      style={
        isAligned && props.verticalAlignment
          ? { flex: 1, justifyContent: mapVerticalAlignment(props.verticalAlignment) }
          : undefined
      }
    >
      {renderBlocks(items, { overrides })}
    </View>
  );

  if (!props.useBackground || !(pageSource || slideSource)) {
    // The slide's width comes last in the list and so wins over a width in containerStyle.
    return <View style={[containerStyle, slideWidth]}>{column(hasFixedHeight)}</View>;
  }

  const source = isCarouselItem ? slideSource : pageSource;
  if (!source) return null;
  return (
    <Picture
      uri={source.uri}
      resizeMode={backgroundImage?.resizeMode}
      words={items}
      style={isCarouselItem ? [styles.full, slideWidth] : [containerStyle, backgroundImage?.imageStyle]}
    >
      {column(isCarouselItem || hasFixedHeight)}
    </Picture>
  );
}

const styles = StyleSheet.create({ full: { width: '100%', height: '100%' } });
