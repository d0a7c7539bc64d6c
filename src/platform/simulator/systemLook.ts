import { os } from '@/platform/device/device';

/** The colours and type of the simulated phone's own interface. */
export const systemLook = {
  ios: {
    accent: '#0066D6',
    destructive: '#D70015',
    text: '#000000',
    secondaryText: '#636366',
    surface: '#F2F2F7',
    card: '#FFFFFF',
    separator: '#C6C6C8',
    radius: 14,
  },
  android: {
    accent: '#0B57D0',
    destructive: '#B3261E',
    text: '#1F1F1F',
    secondaryText: '#444746',
    surface: '#EEF1F8',
    card: '#FFFFFF',
    separator: '#C4C7C5',
    radius: 28,
  },
}[os];
