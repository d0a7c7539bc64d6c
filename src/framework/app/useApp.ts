import { useDependencyContext } from '@/framework/di/useDependency';
import { API_CONTEXT_TOKEN, APP_CONTEXT_TOKEN } from './tokens';

export function useApp() {
  return useDependencyContext(APP_CONTEXT_TOKEN)?.();
}

export function useAPI() {
  return useDependencyContext(API_CONTEXT_TOKEN);
}
