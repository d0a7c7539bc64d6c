import { type PropsWithChildren, useMemo } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

interface InsetsProps {
  topCleared?: boolean;
  bottomCleared?: boolean;
}

/** Tells the content which of the device's edges a bar or a sheet has already kept clear. */
export function Insets({ topCleared, bottomCleared, children }: PropsWithChildren<InsetsProps>) {
  const outer = useSafeAreaInsets();
  const top = topCleared ? 0 : outer.top;
  const bottom = bottomCleared ? 0 : outer.bottom;
  const insets = useMemo(() => ({ ...outer, top, bottom }), [outer, top, bottom]);
  return <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>;
}
