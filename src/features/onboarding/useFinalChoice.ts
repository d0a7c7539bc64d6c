import { useRef } from 'react';
import { useOpenJoinNowModal } from '@/features/signIn/useOpenJoinNowModal';
import { useOpenSignInModal } from '@/features/signIn/useOpenSignInModal';
import { JOIN_PATH, SIGN_IN_PATH } from '@/foundation/destinations/signIn';
import { logError } from '@/foundation/errors/logError';
import { navDefault } from '@/foundation/navigation/navDefault';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { appInstancePromise } from '@/framework/app/appInstance';
import { useModals } from '@/framework/modals/useModals';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Navigation } from '@/platform/navigation/Navigation';
import { fetchTabsAndCategories } from '@/state/discover/fetchDiscover';
import { fetchStartData } from '@/state/launch/fetchStartData';
import type { HandleNavTo } from './types';

/** Lets the home tab draw itself before it is uncovered. */
const CLOSE_DELAY = 1000;

async function loadStartData(): Promise<void> {
  const store = (await appInstancePromise)?.store;
  if (!store) return;
  void fetchTabsAndCategories(store.dispatch);
  await fetchStartData(store.dispatch, store);
}

/** The way out of onboarding. The first choice loads the start data, which start-up leaves out on a first run. */
export function useFinalChoice(currentScreenRoutePath: string, close: () => void): HandleNavTo {
  const navigator = useNavigator();
  const { dismissAllModals } = useModals();
  const hasChosen = useRef(false);

  const origin = { currentScreenRoutePath, pageLocation: PageLocationType.Onboarding };
  const finish = () => dismissAllModals().catch(logError);
  const openSignInModal = useOpenSignInModal(origin, finish);
  const openJoinNowModal = useOpenJoinNowModal(origin, finish);

  function navFromModalToScreen(path: string) {
    Navigation.mergeOptions('ROOT', {
      bottomTabs: { ...navDefault.bottomTabs, visible: true, drawBehind: false },
    });
    // The link that led to the install has opened its screen below, and going home would close that.
    if (navigator.location.pathname === currentScreenRoutePath) void navigator.open(path);
  }

  return (path, action) => {
    if (!hasChosen.current) loadStartData().catch(logError);
    hasChosen.current = true;

    if (path === SIGN_IN_PATH) return openSignInModal(action);
    if (path === JOIN_PATH) return openJoinNowModal(action);

    navFromModalToScreen(path);
    setTimeout(close, CLOSE_DELAY);
  };
}
