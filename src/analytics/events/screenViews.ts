/*
 * Sends screen views by merging the common screen context with data specific to one screen. Both
 * exported functions read the stored token for the visit id and end in send, which makes the
 * actual call.
 */
import { AppAnalytics } from '@/analytics/AppAnalytics';
import type { AnalyticsData } from '@/analytics/dispatcher/AnalyticsTypes';
import { getGlobalScreenViewEventData } from '@/analytics/hits/getGlobalScreenViewEventData';
import { neverRejecting } from '@/analytics/neverFailing';
import { getToken } from '@/commerce/storage/credentials';

/**
 * The keys are required even where undefined is allowed, so a caller has to decide on each value
 * and can't leave one out unnoticed.
 */
interface ScreenView {
  screenName: string;
  pageType: string;
  pageHierarchy: string | undefined;
  previousPageName: string | undefined;
  userId: string | undefined;
}

function send(view: ScreenView, sessionId: string | undefined, data: AnalyticsData) {
  const { screenName, pageHierarchy, previousPageName, userId, pageType } = view;
  // A missing session id becomes an empty string. The screen's data is spread last and therefore
  // wins over a context field of the same name.
  AppAnalytics.screenview(screenName, {
    ...getGlobalScreenViewEventData(
      screenName,
      pageHierarchy,
      previousPageName,
      userId,
      pageType,
      sessionId ?? '',
    ),
    ...data,
  });
}

/** Sends a state with the screen context in front of the screen's own data. */
export async function sendScreenView(view: ScreenView, data: AnalyticsData) {
  send(view, (await getToken())?.token.visit_id, data);
}

export const generalScreenViewEvent = neverRejecting(
  async (
    screenName: string,
    pageType: string,
    pageHierarchy?: string,
    previousPageName?: string,
    fallbackUserId?: string,
    quizStep?: number,
  ) => {
    // A missing or empty hierarchy sends nothing, and the token isn't read either.
    if (!pageHierarchy) return;

    const token = (await getToken())?.token;
    // A guest's token has a customer id too, which must not be reported as a member's.
    const userId = token?.auth_type === 'guest' ? '' : token?.customer_id || fallbackUserId;
    // The check is against undefined, so step 0 is still sent, as '0'.
    send(
      { screenName, pageType, pageHierarchy, previousPageName, userId },
      token?.visit_id,
      quizStep === undefined ? {} : { quizstep: String(quizStep) },
    );
  },
);
