import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/Loading/Spinner';
import { palette } from '@/foundation/theme/palette';
import { followRequest } from '@/foundation/utils/followRequest';
import { doNothing } from '@/foundation/utils/noop';
import { decodeLeniently } from '@/foundation/utils/url';
import { useRouteParams } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { arCamera } from '@/platform/vendors/arCamera/arCamera';

/** Stands under the lens camera for as long as that is open. */
export function SnapCamera({ componentId }: ScreenProps) {
  const { lensId } = useRouteParams();

  useEffect(() => {
    const closed = arCamera.start(lensId && decodeLeniently(lensId)).catch(doNothing);
    return followRequest(closed, () => Navigation.pop(componentId));
  }, [lensId, componentId]);

  return <Spinner color={palette.systemBackgroundPopover} style={styles.spinner} />;
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
