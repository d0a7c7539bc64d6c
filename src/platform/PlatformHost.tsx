import type { PropsWithChildren } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { RootInsets } from './safeArea/safeArea';

/** Wraps the app's root with what the device's services need. */
export function PlatformHost({ children }: PropsWithChildren) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <RootInsets>{children}</RootInsets>
    </SafeAreaProvider>
  );
}
