import { type Ref, useImperativeHandle, useRef, useState } from 'react';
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

/** Turns beneath the media until they are drawn. Its end redraws nothing else of the page. */
function Spinner({ isShown, endRef }: { isShown: boolean; endRef: Ref<() => void> }) {
  const [isLoading, setIsLoading] = useState(true);
  useImperativeHandle(endRef, () => () => setIsLoading(false), []);
  return isShown && isLoading ? <ActivityIndicator aria-hidden color={palette.bordersPrimary} /> : null;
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
  const endSpinner = useRef<() => void>(null);
  const media = {
    style: styles.fill,
    onLoad: () => endSpinner.current?.(),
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
      {/* By address, as a recycled page is given another picture. */}
      <Spinner key={item.uri} isShown={isCurrent} endRef={endSpinner} />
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
