/*
 * Opens the AR lens camera on mount and shows only a spinner itself. The screen closes when the
 * camera's promise settles, or at once when there is no camera.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/Loading/Spinner';
import { palette } from '@/foundation/theme/palette';
import { tellUnavailable } from '@/foundation/toast/tellUnavailable';
import { decodeLeniently } from '@/foundation/utils/url';
import { useRouteParams } from '@/framework/navigator/routeHooks';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { arCamera } from '@/platform/vendors/arCamera/arCamera';

/** Stands under the lens camera for as long as that is open. */
export function SnapCamera() {
  const { lensId } = useRouteParams();
  const closeScreen = useCloseScreen();

  useEffect(() => {
    if (!arCamera.isAvailable) {
      tellUnavailable('lensCamera');
      void closeScreen();
      return;
    }
    // The catch stands before the then, so closeScreen runs after a failed start too. A missing
    // lensId is handed on as it is, without decoding.
    void arCamera
      .start(lensId && decodeLeniently(lensId))
      .catch(recordFailure)
      .then(closeScreen);
  }, [lensId, closeScreen]);

  return <Spinner color={palette.systemBackgroundPopover} style={styles.spinner} />;
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
