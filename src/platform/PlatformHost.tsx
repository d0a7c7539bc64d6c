import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { launchMetrics, RootInsets } from './safeArea/safeArea';

/** Wraps the app's root with what the device's services need. */
export function PlatformHost({ children }: PropsWithChildren) {
  return (
    <SafeAreaProvider initialMetrics={launchMetrics}>
      <RootInsets>{children}</RootInsets>
    </SafeAreaProvider>
  );
}
