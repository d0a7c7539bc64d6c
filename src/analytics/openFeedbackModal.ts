import { BrazeAnalyticsSingleton } from './braze/BrazeAnalyticsSingleton';
import { type AppFeedbackLocation, clickAppFeedbackAnalyticsEvent } from './events/account';

/** The form itself is an in-app message, which marketing shows in answer to the event. */
export function openFeedbackModal(location: AppFeedbackLocation): void {
  void clickAppFeedbackAnalyticsEvent(location);
  BrazeAnalyticsSingleton.getInstance()?.initAppFeedback();
}
