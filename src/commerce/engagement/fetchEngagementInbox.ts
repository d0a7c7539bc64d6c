import type { EngagementMessage } from '@/commerce/records/engagement';
import { env } from '@/framework/env/env';
import { EngagementService } from './EngagementService';
import { getAttributes, type InboxFetchInput } from './targeting';

export const engagementService = new EngagementService({
  ...env.app.engagementLegacy,
  token: env.app.engagementToken,
});

/** The messages meant for this shopper, in the editors' order. */
export async function fetchEngagementInbox(input: InboxFetchInput): Promise<EngagementMessage[]> {
  await engagementService.getProfile(input.login);
  const records = await engagementService.getInboxMessages({
    attributes: JSON.stringify(getAttributes(input)),
  });
  return (await engagementService.sortInbox(records)).map(({ message }) => message);
}
