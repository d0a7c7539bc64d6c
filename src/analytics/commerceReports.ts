/*
 * Routes the commerce client's reports: social sign-ins become an analytics event, failed token
 * requests an incident, and quizzes and orders go to Braze. The Braze instance is looked up at
 * each call, and without one the report is dropped.
 */
import type { CommerceReporter } from '@/commerce/commerceReporter';
import { BrazeAnalyticsSingleton } from './braze/BrazeAnalyticsSingleton';
import { socialLoginAnalyticsEvent } from './events/signIn';
import { reportIncident } from './monitoring/reporters';

/** Where the commerce client's reports go. Start-up adds those that belong to the store. */
export const commerceReports: Omit<CommerceReporter, 'guestBasketHandedOver' | 'memberSessionRefused'> = {
  socialLoginStarted: (provider) => socialLoginAnalyticsEvent(provider),
  tokenRequestFailed: (name, values) => reportIncident(name, values),
  styleQuizSubmitted: (account) => BrazeAnalyticsSingleton.getInstance()?.submitStyleQuiz(account),
  orderPlaced: (cart) => BrazeAnalyticsSingleton.getInstance()?.makesPurchase(cart),
};
