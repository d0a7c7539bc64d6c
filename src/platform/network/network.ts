import NetInfo from '@react-native-community/netinfo';
import type { Network } from './types';

export const network: Network = {
  // `null` means "not known yet", which is no reason to tell the shopper that they are offline.
  onChange: (listener) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected !== false)),
  refresh: async () => (await NetInfo.refresh()).isConnected !== false,
};
