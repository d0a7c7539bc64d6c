/*
 * Calls the function held in the app context to get the app, or gives undefined if there is none.
 */
import { useDependencyContext } from '@/framework/di/useDependency';
import { APP_CONTEXT_TOKEN } from './tokens';

export function useApp() {
  return useDependencyContext(APP_CONTEXT_TOKEN)?.();
}
