/*
 * Lays an overlay with a spinner over the children and removes it in phases timed by
 * `useLoaderRun`. A page spinner inside the children reaches the loader through
 * `HoldLoaderContext` and can hold the overlay's spinner past its normal end, so that one spinner
 * turns without a break. The overlay is shown while the run is not hidden or while anyone holds
 * it.
 */
import { type ReactNode, useCallback, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { HoldLoaderContext } from '@/components/Loading/PageSpinner';
import { spinners } from '@/foundation/theme/animations/spinners';
import { palette } from '@/foundation/theme/palette';
import { type LoaderRun, useLoaderRun } from './useLoaderRun';

interface GlobalLoaderProps {
  children?: ReactNode;
  skipLoader?: boolean;
  longLoader?: boolean;
  /** Called when the loader has gone. */
  modalClose?: () => void;
}

interface OverlayProps extends Pick<LoaderRun, 'phase' | 'overlayOpacity'> {
  isHeld: boolean;
  longLoader: boolean;
}

/**
 * While held, the veil still fades with the run but the spinner stays at full opacity, so the page
 * shows through around it. On release the spinner goes back to the run's opacity.
 */
const Overlay = ({ phase, overlayOpacity, isHeld, longLoader }: OverlayProps) => (
  <View
    testID="global-loader"
    // What shows through can be pressed.
    pointerEvents={phase === 'covering' ? 'auto' : 'none'}
    style={styles.overlay}
  >
    <Animated.View style={[styles.veil, { opacity: overlayOpacity }]} />
    <Animated.View
      // Another one, as React cannot bring back a view that the native driver has faded.
      key={isHeld ? 'held' : 'fading'}
      style={{ opacity: isHeld ? 1 : overlayOpacity }}
    >
      {longLoader ? <spinners.spinnerLong /> : <spinners.spinner />}
    </Animated.View>
  </View>
);

/**
 * Given out while the overlay covers everything. It takes no hold and returns no release, since
 * the run itself keeps the spinner up.
 */
const coverPage = () => undefined;

function Loader({ children, longLoader = false, modalClose }: GlobalLoaderProps) {
  const { contentOpacity, phase, overlayOpacity } = useLoaderRun(longLoader, modalClose);
  const [holders, setHolders] = useState(0);
  // Returns its own release, as an effect's clean-up would. Counting lets several spinners hold at
  // once: with two, the loader stays until both have let go. The updater form keeps the callback
  // free of `holders`, so its identity, and with it the context value, does not change with the
  // count.
  const hold = useCallback(() => {
    setHolders((count) => count + 1);
    return () => setHolders((count) => count - 1);
  }, []);
  const isHeld = holders > 0;
  // Once the run is hidden and the last hold released, this turns false and the context offers no
  // `hold`. A spinner that appears later then cannot bring the overlay back.
  const isShown = phase !== 'hidden' || isHeld;

  return (
    <HoldLoaderContext value={phase === 'covering' ? coverPage : isShown ? hold : undefined}>
      <Animated.View style={[styles.content, { opacity: contentOpacity }]}>{children}</Animated.View>
      {isShown ? (
        <Overlay phase={phase} overlayOpacity={overlayOpacity} isHeld={isHeld} longLoader={longLoader} />
      ) : null}
    </HoldLoaderContext>
  );
}

/** Covers a screen with a spinner while it is first drawn. The spinner turns on until the page's content is there. */
export function GlobalLoader(props: GlobalLoaderProps) {
  // Skipping leaves out `Loader` altogether: no run starts, `modalClose` is not called, and the
  // children get no context from here.
  return props.skipLoader ? props.children : <Loader {...props} />;
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  overlay: {
    position: 'absolute',
    inset: 0,
    zIndex: 99999,
    alignItems: 'center',
    justifyContent: 'center',
  },
  veil: { position: 'absolute', inset: 0, backgroundColor: palette.systemBackgroundPrimary },
});
