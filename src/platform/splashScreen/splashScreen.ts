import * as SplashScreen from 'expo-splash-screen';

export const splashScreen = {
  /** Keeps the launch picture up past the first frame, until `hide`. */
  hold: (): Promise<unknown> => SplashScreen.preventAutoHideAsync(),
  hide: (): void => SplashScreen.hide(),
};
