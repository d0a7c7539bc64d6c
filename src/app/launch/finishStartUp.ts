import type { QVAppBeta } from '@/framework/app/QVAppBeta';
import { registerExternalActions } from '@/state/productLists/registerExternalActions';
import { connectCommerceReports } from './connectCommerceReports';
import { onLaunchApp } from './onLaunchApp';
import { registerEventHandlers } from './registerEventHandlers';
import { registerExternalData } from './registerExternalData';

/** The steps of start-up that follow the making of the app object. */
export async function finishStartUp(app: QVAppBeta): Promise<QVAppBeta> {
  connectCommerceReports(app);
  await registerExternalActions(app);
  registerExternalData(app);
  registerEventHandlers(app);
  await onLaunchApp(app);
  return app;
}
