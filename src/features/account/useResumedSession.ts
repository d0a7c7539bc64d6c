import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { useAppStore } from '@/state/hooks';
import { resumeMemberSession } from '@/state/launch/resumeMemberSession';

/** For a page that asks to sign in: a member whose account could not be read at launch is none to ask. */
export function useResumedSession(): void {
  const store = useAppStore();
  useWhenInView(true, () => resumeMemberSession(store));
}
