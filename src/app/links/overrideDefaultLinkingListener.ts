import { logError } from '@/foundation/errors/logError';
import type { QVAppBeta } from '@/framework/app/QVAppBeta';
import { acceptLink } from './acceptLink';
import { formatUrl } from './linkTargets';

/** From here on opened URLs are rewritten and mapped before the router sees them. */
export function overrideDefaultLinkingListener(app: QVAppBeta): void {
  const open = async (url: string) => {
    const link = acceptLink(url);
    const target = link && (await formatUrl(link));
    if (target) await app.openUrl(target);
  };
  app.listenForUrls((url) => open(url).catch(logError));
}
