import { AppAnalytics } from '@/analytics/AppAnalytics';
import type { AnalyticsData } from '@/analytics/dispatcher/AnalyticsTypes';
import { getCommonEventProps } from '@/analytics/hits/getCommonEventProps';
import { neverRejecting, neverThrowing } from '@/analytics/neverFailing';

/** An action that is sent before the event function returns. */
export function actionEvent<Args extends unknown[]>(
  hitName: string,
  buildData: (...args: Args) => AnalyticsData,
) {
  return neverThrowing((...args: Args) => AppAnalytics.click.generic(hitName, buildData(...args)));
}

/** An action led by the employee and in-store properties, for which it waits until the app has started. */
export function commonActionEvent<Args extends unknown[]>(
  hitName: string,
  buildData: (...args: Args) => AnalyticsData | Promise<AnalyticsData>,
) {
  return neverRejecting(async (...args: Args) => sendCommonAction(hitName, await buildData(...args)));
}

export async function sendCommonAction(hitName: string, data: AnalyticsData) {
  AppAnalytics.click.generic(hitName, { ...(await getCommonEventProps()), ...data });
}

export const loginState = (userId: string | undefined) =>
  userId ? { userId, userLoginState: 'registered' } : { userLoginState: 'guest' };
