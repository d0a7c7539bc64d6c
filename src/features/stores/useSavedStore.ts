import { isMissing } from '@/commerce/client/errors';
import type { NormalizedStore } from '@/commerce/records/store';
import type { Read } from '@/components/ReadState/ReadState';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useAccountRead } from '@/features/signIn/useAccountRead';
import { getSavedStore } from '@/state/bopis/getSavedStore';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getIsAccountKnown } from '@/state/selectors/account';
import { getSavedStoreId, savedStoreSelector } from '@/state/selectors/bopis';
import type { AppState } from '@/state/types';

/** Null for who has saved none, or one that is there no more. */
function readSavedStore(state: AppState): NormalizedStore | null | undefined {
  if (!getIsAccountKnown(state)) return undefined;
  const hasNone = !getSavedStoreId(state) || isMissing(state.bopis.savedStoreError);
  return savedStoreSelector(state) ?? (hasNone ? null : undefined);
}

/** The store that the member has saved. It begins to load with the account that names it. */
export function useSavedStore(): Read<NormalizedStore | null> {
  const { dispatch, getState } = useAppStore();
  const account = useAccountRead();
  const value = useAppSelector(readSavedStore);
  const error = useAppSelector(({ bopis }) => (value === undefined ? bopis.savedStoreError : undefined));
  const store = useSliceRead('savedStore', { value, error }, () =>
    getSavedStore(dispatch, getSavedStoreId(getState())),
  );
  return account.error ? { ...account, data: undefined } : store;
}
