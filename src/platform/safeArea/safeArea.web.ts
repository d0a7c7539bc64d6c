/*
 * Takes the insets from the simulated phone that `os` names, looked up at each call, so no
 * component has to store them.
 */
import type { EdgeInsets } from 'react-native-safe-area-context';
import { os } from '@/platform/device/device';
import { simulatedPhones } from '@/platform/device/simulatedPhones';

export { useSafeAreaInsets } from 'react-native-safe-area-context';
export { SafeAreaView } from './SafeAreaView';

export const getRootInsets = (): EdgeInsets => simulatedPhones[os].insets;

export const useRootInsets = getRootInsets;
