import { BackHandler } from 'react-native';

/** Asks the system to end the app, which only Android does. */
export const stopApplication = async (): Promise<void> => BackHandler.exitApp();
