import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { spinners } from '@/foundation/theme/animations/spinners';
import { palette } from '@/foundation/theme/palette';
import { useLoaderRun } from './useLoaderRun';

interface GlobalLoaderProps {
  children?: ReactNode;
  skipLoader?: boolean;
  longLoader?: boolean;
  /** Called when the loader has gone. */
  modalClose?: () => void;
}

function Loader({ children, longLoader = false, modalClose }: GlobalLoaderProps) {
  const { phase, overlayOpacity, contentOpacity, progress } = useLoaderRun(longLoader, modalClose);
  const Spinner = longLoader ? spinners.spinnerLong : spinners.spinner;

  return (
    <>
      <Animated.View style={[styles.content, { opacity: contentOpacity }]}>{children}</Animated.View>
      {phase === 'hidden' ? null : (
        <Animated.View
          testID="global-loader"
          // What shows through can be pressed.
          pointerEvents={phase === 'fading' ? 'none' : 'auto'}
          style={[styles.overlay, { opacity: overlayOpacity }]}
        >
          <Spinner progress={progress} />
        </Animated.View>
      )}
    </>
  );
}

/** Covers a screen with a spinner while it is first drawn. */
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
    backgroundColor: palette.systemBackgroundPrimary,
  },
});
