/*
 * Tells whether the signed-in shopper is subscribed to a release's survey, and gives the function
 * that switches this. The notice lives in the store under the poll id, so it counts only if its
 * email is that of the present shopper. Failed requests are reported and not thrown, so whoever
 * calls the toggle need not catch them.
 */
import { toSignIn } from '@/foundation/destinations/signIn';
import { toCalendar } from '@/foundation/destinations/stories';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { addNotify, isSubscription, removeNotify } from '@/state/polls/notices';
import { getCustomerNumber, getEmail } from '@/state/selectors/account';
import { getNotice } from '@/state/selectors/polls';

export function useNotifyMe(pollId: string) {
  const { dispatch, getState } = useAppStore();
  const navigator = useNavigator();
  const email = useAppSelector(getEmail);
  const notice = useAppSelector((state) => getNotice(state, pollId));
  // Notices outlast a sign-out.
  const isSubscribed = isSubscription(notice) && notice?.email === email;

  /** For whoever is signed in when it runs. */
  const subscribe = () =>
    addNotify(dispatch, { pollId, email: getEmail(getState()), sfccId: getCustomerNumber(getState()) }).catch(
      reportFailure,
    );

  // A signed-out shopper is sent to sign in, with the subscription to run on success. It takes the
  // email from the store at that moment, since the one held by this render is still missing.
  // Removal needs the notice's id and is skipped without it.
  async function toggle() {
    const [redirectTo] = toCalendar();
    if (!email) await navigator.open(...toSignIn({ redirectTo, successfulEvent: subscribe }));
    else if (!isSubscribed) await subscribe();
    else if (notice?.id) await removeNotify(dispatch, pollId, String(notice.id)).catch(reportFailure);
  }

  return { isSubscribed, toggle };
}
