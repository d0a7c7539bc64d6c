import type { PropsWithChildren } from 'react';
import { useReconnection } from '@/platform/network/useReconnection';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { fetchProductContent } from '@/state/product/productContent';
import { QueryProvider } from '@/state/QueryProvider';
import { getProductContentSelector } from '@/state/selectors/product';

/** Every screen shows some of the site's settings: prices of gift cards, most units of a line, ways to sign in. */
function MissedSettings() {
  const { dispatch } = useAppStore();
  const areMissed = useAppSelector((state) => Boolean(getProductContentSelector(state).failure));
  useReconnection(areMissed, () => void fetchProductContent(dispatch));
  return null;
}

/** What the app puts around each screen and modal. */
export function ScreenProvider({ children }: PropsWithChildren) {
  return (
    <QueryProvider>
      <MissedSettings />
      {children}
    </QueryProvider>
  );
}
