import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';
import { os } from '@/platform/device/device';

/** On iOS a native modal covers the app's own view, so overlays need a window of their own. */
export function OverlayWindow({ children }: { children: ReactNode }) {
  if (os !== 'ios') return children;
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>;
}
