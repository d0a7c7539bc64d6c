import { type ReactNode, useCallback, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { HoldLoaderContext } from '@/components/Loading/PageSpinner';
import { useLoop } from '@/foundation/hooks/useLoop';
import { keys, string } from '@/foundation/i18n/i18n';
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

interface OverlayProps extends Pick<LoaderRun, 'phase' | 'spin' | 'overlayOpacity'> {
  longLoader: boolean;
  isHeld: boolean;
}

function Overlay({ phase, spin, overlayOpacity, longLoader, isHeld }: OverlayProps) {
  const progress = useLoop(spin);
  const Spinner = longLoader ? spinners.spinnerLong : spinners.spinner;

  return (
    <View
      testID="global-loader"
      // What shows through can be pressed.
      pointerEvents={phase === 'covering' ? 'auto' : 'none'}
      style={styles.overlay}
    >
      <Animated.View style={[styles.veil, { opacity: overlayOpacity }]} />
      <Animated.View
        {...(isHeld && {
          accessible: true,
          role: 'progressbar',
          'aria-label': string(keys.accessibilityLabels.loading),
        })}
        style={{ opacity: isHeld ? 1 : overlayOpacity }}
      >
        <Spinner progress={progress} />
      </Animated.View>
    </View>
  );
}

function Loader({ children, longLoader = false, modalClose }: GlobalLoaderProps) {
  const { contentOpacity, ...run } = useLoaderRun(longLoader, modalClose);
  const [holders, setHolders] = useState(0);
  const hold = useCallback(() => {
    setHolders((count) => count + 1);
    return () => setHolders((count) => count - 1);
  }, []);
  const isShown = run.phase !== 'hidden' || holders > 0;

  return (
    <HoldLoaderContext value={isShown ? hold : undefined}>
      <Animated.View style={[styles.content, { opacity: contentOpacity }]}>{children}</Animated.View>
      {isShown ? <Overlay {...run} longLoader={longLoader} isHeld={holders > 0} /> : null}
    </HoldLoaderContext>
  );
}

/** Covers a screen with a spinner while it is first drawn. The spinner turns on until the page's content is there. */
export function GlobalLoader(props: GlobalLoaderProps) {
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
