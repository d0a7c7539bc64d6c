import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network } from './types';

// Phones that run no such check themselves would ask a foreign server every minute whether it can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

/**
 * "unknown" is what Android says before it has looked, and of a connection by cable. Neither is a reason to tell the
 * shopper that they are offline.
 */
const isOnline = ({ type, isConnected }: Pick<NetInfoState, 'type' | 'isConnected'>) =>
  type === 'unknown' || isConnected !== false;

export const network: Network = {
  onChange(listener) {
    let reported: boolean | undefined;
    // The library also reports each refresh, and each change of the network's name, kind or strength.
    return NetInfo.addEventListener((state) => {
      const isConnected = isOnline(state);
      if (isConnected === reported) return;
      reported = isConnected;
      listener(isConnected);
    });
  },
  refresh: async () => isOnline(await NetInfo.refresh()),
};
