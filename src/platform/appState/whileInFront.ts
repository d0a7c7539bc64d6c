import type { Unsubscribe } from '@/platform/events/createEmitter';
import { during } from '@/platform/events/during';
import { appState } from './appState';

const isInFront = () => appState.current() !== 'background';

/**
 * For what must not run out unseen, such as the time of a message: calls `start` while the app is in front, and what that
 * gives when the shopper leaves for another one. A phone lets such a time pass meanwhile.
 */
export const whileInFront = (start: () => Unsubscribe): Unsubscribe =>
  during(isInFront, appState.onChange, start);
