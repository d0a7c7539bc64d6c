/*
 * Shows pictures in a vertical paging scroll view with dots beside them. Scrolling sets the index,
 * and the index drives both the dots and the report to the parent.
 */
import { clamp } from 'es-toolkit/math/clamp';
import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { Dots } from './Dots';

interface Props {
  imageHeight: number;
  imageSet: string[];
  renderItem: (page: { item: string }) => ReactNode;
  /** Also called for the first picture, when it is first shown. */
  onSlideChange: (slide: { index: number }) => void;
}

/** The gallery that pages vertically. */
export function MediaCarousel({ imageHeight, imageSet, renderItem, onSlideChange }: Props) {
  const [index, setIndex] = useState(0);

  // The parent passes a new function on each render; wrapping it keeps it out of the effect's
  // dependencies, so a plain re-render reports nothing.
  const reportSlide = useEffectEvent(onSlideChange);
  useEffect(() => {
    reportSlide({ index });
  }, [index]);

  // The page changes at the halfway point: with a height of 500, an offset of 760 gives 1.52 and
  // so index 2. Clamping keeps a bounce past either end within the list.
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIndex(clamp(Math.round(nativeEvent.contentOffset.y / imageHeight), 0, imageSet.length - 1));

  return (
    <View style={{ height: imageHeight }}>
      <ScrollView
        pagingEnabled
        nestedScrollEnabled
        scrollsToTop={false}
        showsVerticalScrollIndicator={false}
        automaticallyAdjustContentInsets={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
      >
        {imageSet.map((item) => (
          <Fragment key={item}>{renderItem({ item })}</Fragment>
        ))}
      </ScrollView>
      <Dots count={imageSet.length} activeIndex={index} />
    </View>
  );
}
