import { recordFailure } from '@/platform/failures/recordFailure';
import { linking } from '@/platform/linking/linking';
import { Braze } from '@/platform/vendors/braze/braze';
import { acceptLink, withoutExtraSlash } from './acceptLink';
import { deeplinkResolver } from './linkTargets';

/** The URL to open at launch: that of the push message that was tapped, else the operating system's. */
export async function getInitialURL(): Promise<string | undefined> {
  const pushLink = await Braze.getInitialURL().catch(recordFailure);
  const link = pushLink ? withoutExtraSlash(pushLink) : acceptLink(await linking.getInitialURL());
  return link ? deeplinkResolver(link) : undefined;
}
