import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type ScrollView as NativeScrollView,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { usePlace } from '@/platform/navigation/InViewContext';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { Deferred } from '@/qvcomponents/Deferred';

const ACTIONS_WIDTH = 75;
const STOPS = [0, ACTIONS_WIDTH];

export interface SwipeRowHandle {
  open(): void;
  close(): void;
  toggle(): void;
}

interface SwipeRowProps {
  ref: Ref<SwipeRowHandle>;
  actions: ReactNode;
  onOpen: () => void;
  children: ReactNode;
}

/**
 * A row that slides to the left to show its actions. It is a scroll view, so the system moves it, and
 * brings the actions into view for a keyboard or a screen reader too.
 */
export function SwipeRow({ ref, actions, onOpen, children }: SwipeRowProps) {
  const scrollView = useRef<NativeScrollView>(null);
  const [isOpen, setIsOpen] = useState(false);
  const place = usePlace();

  // Nobody sees a covered page's row slide, and a browser leaves it half way.
  const slideTo = (x: number) => scrollView.current?.scrollTo({ x, animated: place.isInView() });
  const open = () => slideTo(ACTIONS_WIDTH);
  const close = () => slideTo(0);
  useImperativeHandle(ref, () => ({ open, close, toggle: isOpen ? close : open }));

  const followOffset = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const showsActions = nativeEvent.contentOffset.x > ACTIONS_WIDTH / 2;
    if (showsActions && !isOpen) onOpen();
    setIsOpen(showsActions);
  };

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      bounces={false}
      decelerationRate="fast"
      snapToOffsets={STOPS}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={32}
      onScroll={followOffset}
    >
      <View style={styles.content}>
        {children}
        {isOpen && (
          <View
            aria-hidden
            onStartShouldSetResponder={() => true}
            onResponderRelease={close}
            style={styles.cover}
          />
        )}
      </View>
      <View style={styles.actions}>
        <Deferred>{actions}</Deferred>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { width: SCREEN_WIDTH },
  cover: { position: 'absolute', inset: 0, zIndex: 3 },
  actions: { width: ACTIONS_WIDTH },
});
