/** The app's locale for the whole run. */
export const APP_LOCALE = 'en-US';
