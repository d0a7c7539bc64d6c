import type { CommerceReporter } from '@/commerce/commerceReporter';
import { commerceDataSource } from '@/commerce/dataSource';
import { BrazeAnalyticsSingleton } from './braze/BrazeAnalyticsSingleton';
import { socialLoginAnalyticsEvent } from './events/signIn';
import { reportIncident } from './monitoring/reporters';

/** Where the commerce client's reports go. Start-up adds those that belong to the store. */
export const commerceReports: Omit<CommerceReporter, 'guestBasketHandedOver' | 'memberSessionRefused'> = {
  socialLoginStarted: socialLoginAnalyticsEvent,
  tokenRequestFailed: reportIncident,
  styleQuizSubmitted: (account) => BrazeAnalyticsSingleton.getInstance()?.submitStyleQuiz(account),

  async preparePurchaseReport() {
    const braze = BrazeAnalyticsSingleton.getInstance();
    if (!braze) return undefined;

    const cart = await commerceDataSource.fetchCart();
    return () => braze.makesPurchase(cart);
  },
};
