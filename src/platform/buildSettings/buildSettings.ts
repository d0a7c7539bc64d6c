import Constants from 'expo-constants';

/** The deployment's settings, as app.config.ts gathered them when the app was built. */
export const buildSettings: Readonly<Record<string, unknown>> = Constants.expoConfig?.extra?.settings ?? {};
