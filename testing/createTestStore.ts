import { act } from '@testing-library/react-native';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { provideAppInstance } from '@/framework/app/appInstance';
import { QVAppBeta } from '@/framework/app/QVAppBeta';
import type { AppStore } from '@/framework/app/types';
import { configureStore } from '@/framework/store/StoreManager';
import { accountActions } from '@/state/account/accountActions';
import { getLoggedInUserData } from '@/state/account/getLoggedInUserData';
import { endMemberSession } from '@/state/account/memberSession';
import { getSavedStore } from '@/state/bopis/getSavedStore';
import { reducers } from '@/state/reducers';
import type { AppState } from '@/state/types';
import { signInAs } from './commerce';
import { anAccount } from './records';

let latest: AppStore | undefined;

/** The app is provided only once in a test file, so its store is whichever was made last. */
const startedApp: QVAppBeta = Object.create(QVAppBeta.prototype, { store: { get: () => latest } });

/** Makes a store the started app's, which is the one that analytics read. */
export function shareTestStore(store: AppStore): AppStore {
  latest = store;
  provideAppInstance(startedApp);
  BrazeAnalyticsSingleton.saveStoreReference(store.getState);
  return store;
}

/** A store with the real reducers, shared as the started app's. */
export function createTestStore(initialState?: Partial<AppState>): AppStore {
  act(endMemberSession);
  return shareTestStore(configureStore(initialState, reducers));
}

/** Signs in at the sandbox, by default as its member, and loads the account and the bag but nothing else. */
export async function signInMember({ dispatch }: AppStore, ...credentials: Parameters<typeof signInAs>) {
  const userToken = await signInAs(...credentials);
  return getLoggedInUserData(dispatch, { userToken }, { skipAdditionalData: true, waitForCart: true });
}

/** Makes a store the member's own, for a test that signs nobody in. */
export async function giveOwnStore({ dispatch }: AppStore, storeId: string) {
  dispatch({ type: accountActions.fetchAccount.done, value: anAccount({ c_mystore: storeId }) });
  await getSavedStore(dispatch, storeId);
}
