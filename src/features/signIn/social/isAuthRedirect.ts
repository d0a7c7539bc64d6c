import { env } from '@/framework/env/env';

/** Whether the login service is sending the shopper back to the app. */
export const isAppRedirect = (url: string): boolean => url.startsWith(env.app.socialLogin.deeplink_url);

/** Whether it hands over an authorization code. The two parameters alone prove nothing, since any site can name them. */
export const isAuthRedirect = (url: string): boolean =>
  isAppRedirect(url) && url.includes('usid=') && url.includes('code=');
