import { tellUnavailable } from '@/foundation/toast/tellUnavailable';
import { Braze } from '@/platform/vendors/braze/braze';
import { BrazeAnalyticsSingleton } from './braze/BrazeAnalyticsSingleton';
import { type AppFeedbackLocation, clickAppFeedbackAnalyticsEvent } from './events/account';

/** The form itself is an in-app message, which marketing shows in answer to the event. */
export function openFeedbackModal(location: AppFeedbackLocation): void {
  void clickAppFeedbackAnalyticsEvent(location);
  if (Braze.isAvailable) BrazeAnalyticsSingleton.getInstance()?.initAppFeedback();
  else tellUnavailable('appFeedback');
}
