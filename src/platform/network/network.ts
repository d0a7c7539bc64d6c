import NetInfo from '@react-native-community/netinfo';
import type { Network } from './types';

// `null` means "not known yet", which is no reason to tell the shopper that they are offline.
const isOnline = ({ isConnected }: { isConnected: boolean | null }) => isConnected !== false;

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
