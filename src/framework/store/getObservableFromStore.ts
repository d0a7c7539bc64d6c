import type { Store } from 'redux';
import { Observable } from '@/platform/utils/rx';

/** The store's present state, then its state after every action. */
export function getObservableFromStore<State>(
  store: Pick<Store<State>, 'getState' | 'subscribe'>,
): Observable<State> {
  return new Observable((subscriber) => {
    const report = () => subscriber.next(store.getState());
    report();
    return store.subscribe(report);
  });
}
