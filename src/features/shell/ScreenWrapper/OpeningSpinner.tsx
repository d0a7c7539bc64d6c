import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/Loading/Spinner';
import { useRouteLoading } from '@/framework/navigator/routeHooks';
import { useIsInView } from '@/platform/navigation/InViewContext';

/** Most screens open sooner, and need no word about it. */
const PATIENCE_MS = 600;

/** Shown on the screen in front while the next one keeps a shopper waiting. */
export function OpeningSpinner() {
  const isOpening = useRouteLoading();
  const isInView = useIsInView();
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    if (!isOpening || !isInView) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isOpening, isInView]);

  return isLate ? <Spinner size="large" style={styles.spinner} /> : null;
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
