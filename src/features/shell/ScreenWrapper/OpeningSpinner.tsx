import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/Loading/Spinner';
import { useRouteLoading } from '@/framework/navigator/routeHooks';
import { useIsInView } from '@/platform/navigation/InViewContext';

/** Shown on the screen in front while the next one keeps a shopper waiting. */
export function OpeningSpinner() {
  const isOpening = useRouteLoading();
  const isInView = useIsInView();
  return isOpening && isInView ? <Spinner size="large" style={styles.spinner} /> : null;
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
