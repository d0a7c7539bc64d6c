import { useState } from 'react';
import { ActivityIndicator, type GestureResponderEvent, Pressable, StyleSheet } from 'react-native';
import { DeferredImage } from '@/components/DeferredImage';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { Video } from '@/platform/video/Video';
import type { CarouselItem, ItemDimensions } from './types';

interface InfiniteSwipeCarouselItemProps {
  item: CarouselItem;
  itemIndex: number;
  accessibilityHint?: string;
  isCurrent: boolean;
  itemDimensions: ItemDimensions;
  handleLoadError: (item: CarouselItem) => void;
  handlePressItem: (event: GestureResponderEvent, item: CarouselItem) => void;
}

/** One page of the strip. Only the current one is offered to screen readers and the Tab key. */
export function InfiniteSwipeCarouselItem({
  item,
  itemIndex,
  accessibilityHint,
  isCurrent,
  itemDimensions: { width, height },
  handleLoadError,
  handlePressItem,
}: InfiniteSwipeCarouselItemProps) {
  // By address, as a recycled page is given another picture.
  const [loadedUri, setLoadedUri] = useState<string>();
  const media = {
    style: styles.fill,
    onLoad: () => setLoadedUri(item.uri),
    onError: () => handleLoadError(item),
  };
  const Picture = itemIndex === 0 ? Image : DeferredImage;

  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.productGridImage)}
      accessibilityHint={accessibilityHint}
      aria-hidden={!isCurrent}
      tabIndex={isCurrent ? 0 : -1}
      style={[styles.page, { left: itemIndex * width, width, height }]}
      onPress={(event) => handlePressItem(event, item)}
    >
      {isCurrent && loadedUri !== item.uri && (
        <ActivityIndicator aria-hidden color={palette.bordersPrimary} />
      )}
      {!item.isVideo && <Picture {...media} source={item.uri} recyclingKey={item.uri} contentFit="cover" />}
      {item.isVideo && (isCurrent || itemIndex === 0) && (
        <Video {...media} source={toVideoUri(item.uri)} paused={!isCurrent} />
      )}
    </Pressable>
  );
}

/** The image server keeps a video beside its still, under "content" in place of "image". */
const toVideoUri = (uri: string) => uri.replace(/\bimage\b/, 'content');

const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: palette.imageBackground,
  },
  fill: { position: 'absolute', width: '100%', height: '100%' },
});
