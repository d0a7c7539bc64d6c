import { createEmitter } from '@/platform/events/createEmitter';
import type { Linking } from './types';

/**
 * The system knows nothing of the app's scheme while Expo Go runs it. A launch comes with the bundler's
 * address, which is no link, and a link comes as that address followed by "/--/" and the path.
 */
export function linkingInExpoGo(system: Linking, scheme: string): Linking {
  const prefix = `${scheme}://`;
  const ownLinks = createEmitter<string>();

  function toAppLink(url: string | null): string | null {
    if (!url || !/^exps?:/.test(url)) return url;
    const path = /\/--\/(.+)/.exec(url)?.[1];
    return path ? prefix + path : null;
  }

  return {
    ...system,
    getInitialURL: async () => toAppLink(await system.getInitialURL()),
    onOpenURL(listener) {
      const stopOwn = ownLinks.subscribe(listener);
      const stopSystem = system.onOpenURL((url) => {
        const link = toAppLink(url);
        if (link) listener(link);
      });
      return () => {
        stopOwn();
        stopSystem();
      };
    },
    openURL: async (url) => (url.startsWith(prefix) ? ownLinks.emit(url) : system.openURL(url)),
  };
}
