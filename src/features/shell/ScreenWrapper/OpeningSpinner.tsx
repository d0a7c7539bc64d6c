import { StyleSheet } from 'react-native';
import { LoopingSpinner } from '@/components/Loading/LoopingSpinner';
import { useRouteLoading } from '@/framework/navigator/routeHooks';
import { useIsInView } from '@/platform/navigation/InViewContext';

/** Shown on the screen in front while the next one keeps a shopper waiting. */
export function OpeningSpinner() {
  const isOpening = useRouteLoading();
  const isInView = useIsInView();
  return isOpening && isInView ? <LoopingSpinner style={styles.spinner} /> : null;
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
