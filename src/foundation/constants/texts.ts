/** The top bar's default title. */
export const SCREEN_TITLE = 'Davrin Olvesk';

export const FOR_YOU_SCREEN_PATH_NAME = 'for-you';
