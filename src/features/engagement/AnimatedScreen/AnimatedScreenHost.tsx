import { type PropsWithChildren, type ReactNode, useMemo, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useMonetatePdpCarouselExperience } from '@/features/product/ProductPage/page/monetatePdpCarouselExperience';
import { AnimatedScreenContext } from '@/features/tiles/AnimatedScreenContext';
import { doNothing } from '@/foundation/utils/noop';
import { InViewContext, useIsInView } from '@/platform/navigation/InViewContext';
import { useLatest } from '@/platform/utils/useLatest';
import { QueryProvider } from '@/state/QueryProvider';
import { AnimatedScreen } from './AnimatedScreen';
import type { Opening } from './types';

interface Props {
  componentId: string;
  /** Told true when the overlay opens and false when it starts to close. */
  setScreenVisible?: (isVisible: boolean) => void;
  /** Closes the overlay when the host's tab is pressed again. */
  enableBottomTabSelectListener?: boolean;
  /** The overlay shows stories, and no products. */
  opensStories?: boolean;
  /** The style of the screen under the overlay, which may move with it. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** In view while its screen is and nothing covers it. It asks by itself, so that nothing over it is drawn anew then. */
function UnderOverlay({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) {
  return <InViewContext value={useIsInView() && !isCovered}>{children}</InViewContext>;
}

/** Lets the tiles of a screen open their product or story over it, without pushing another screen. */
export function AnimatedScreenHost({ setScreenVisible, opensStories, style, children, ...overlay }: Props) {
  const [opening, setOpening] = useState<Opening>();
  const heroLayout = useMonetatePdpCarouselExperience(!opensStories);
  const latest = useLatest({ opening, setScreenVisible });
  const frame = useRef<View>(null);
  // Tiles measure in the window, and on Android the screen starts below the status bar.
  const frameTop = useRef(0);

  const controls = useMemo(() => {
    function open(pressed: Opening) {
      // Tiles can be pressed again while the overlay is still sliding out.
      if (latest.current.opening) return;
      const { x, y } = pressed.imagePosition;
      setOpening({ ...pressed, imagePosition: { x, y: y - frameTop.current } });
      latest.current.setScreenVisible?.(true);
    }
    return opensStories ? { openProduct: doNothing, openStory: open } : { openProduct: open };
  }, [latest, opensStories]);

  const measureFrame = () =>
    frame.current?.measureInWindow((_x, y) => {
      frameTop.current = y;
    });

  const Screen = style ? Animated.View : View;
  return (
    <>
      <Screen
        ref={frame}
        onLayout={measureFrame}
        aria-hidden={opening !== undefined}
        style={[styles.screen, style]}
      >
        <UnderOverlay isCovered={opening !== undefined}>
          <QueryProvider>
            <AnimatedScreenContext value={controls}>{children}</AnimatedScreenContext>
          </QueryProvider>
        </UnderOverlay>
      </Screen>
      {opening && (
        <AnimatedScreen
          {...overlay}
          opening={opening}
          heroLayout={heroLayout}
          onClosing={() => setScreenVisible?.(false)}
          resetData={() => setOpening(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, zIndex: 0 } });
