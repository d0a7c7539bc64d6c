import { valueAction } from '@/state/async/valueAction';
import { bopisActions } from './bopisActions';

/** Sets the store chosen for pick-up. */
export const getPreferredStore = valueAction(bopisActions.getPreferredStore);
