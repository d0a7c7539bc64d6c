/*
 * Decides how long the loader stays, by two flags that go from false to true and never back. An
 * ordinary page is ready at its load end, an exchange page only after a further delay.
 */
import { useEffect, useState } from 'react';
import type { WebViewRouteData } from '@/foundation/destinations/web';
import { env } from '@/framework/env/env';

const EXCHANGE_PAGE_DELAY_MS = env.app.envName.includes('dev') ? 12_000 : 4000;

/** Whether the first page is still on its way. Later navigations do not bring the loader back. */
export function usePageLoading({ androidExchangeOrderView, dynatraceAction }: WebViewRouteData) {
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasSettled, setHasSettled] = useState(false);

  // Later load ends leave `hasLoaded` as it is, so they do not restart the delay. Leaving the
  // screen cancels it.
  useEffect(() => {
    if (!hasLoaded || !androidExchangeOrderView) return;
    const timer = setTimeout(() => setHasSettled(true), EXCHANGE_PAGE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasLoaded, androidExchangeOrderView]);

  const handleLoadEnd = () => {
    setHasLoaded(true);
    dynatraceAction?.leaveAction();
  };

  return {
    isPageLoading: !(androidExchangeOrderView ? hasSettled : hasLoaded),
    handleLoadEnd,
    // An overdue page is shown as if loaded, but the monitoring action is not ended here.
    handleLoadOverdue: () => setHasLoaded(true),
  };
}
