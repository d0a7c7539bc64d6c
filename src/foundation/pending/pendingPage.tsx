import { PageNotice } from '@/foundation/navigation/PageNotice';
import type { PendingFeature } from './pending';

function NotAvailablePage({ title }: { title: string }) {
  return <PageNotice heading={title} message="This item is not available in the app yet." />;
}

/** Stands in for the body of an item's page, under a top bar that the caller draws. */
export function pendingPage(_feature: PendingFeature): typeof NotAvailablePage {
  return NotAvailablePage;
}
