/**
 * Assembles the context fields of a screen view from positional arguments, which are all optional
 * strings and so easy to swap unnoticed. A non-empty user id decides between 'registered' and
 * 'guest', and an empty one is left out. The page hierarchy also serves as the url.
 */
export type GlobalScreenViewEventData = {
  screenname?: string;
  pageType?: string;
  pageLocale: 'en_us';
  /** Not the `userLoginState` of actions: the report suite maps the two spellings separately. */
  userLogInState: 'registered' | 'guest';
  userId?: string;
  userSessionId?: string;
  deviceOrientation: 'portrait';
  pageHierarchy?: string;
  previousPageName: string;
  currentDateTime: string;
  url?: string;
};

export function getGlobalScreenViewEventData(
  screenname?: string,
  pageHierarchy?: string,
  previousPageName?: string,
  userId?: string,
  pageType?: string,
  userSessionId?: string,
): GlobalScreenViewEventData {
  return {
    screenname,
    pageType,
    pageLocale: 'en_us',
    userLogInState: userId ? 'registered' : 'guest',
    ...(userId && { userId }),
    userSessionId,
    deviceOrientation: 'portrait',
    pageHierarchy,
    previousPageName: previousPageName ?? '',
    currentDateTime: new Date().toString(),
    url: pageHierarchy,
  };
}
