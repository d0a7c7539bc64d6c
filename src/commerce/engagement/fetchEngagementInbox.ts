/*
 * Fetches the inbox for one shopper through a service instance that its importers share, along
 * with the profile id and tabs it keeps.
 */
import type { EngagementMessage } from '@/commerce/records/engagement';
import { env } from '@/framework/env/env';
import { EngagementService } from './EngagementService';
import { getAttributes, type InboxFetchInput } from './targeting';

export const engagementService = new EngagementService({
  ...env.app.engagementLegacy,
  token: env.app.engagementToken,
});

async function fetchRecords(input: InboxFetchInput) {
  // Has to finish first, as the inbox address needs the profile id. getProfile does not reject, so
  // without any id the failure shows in the next call, as "Profile not loaded."
  await engagementService.getProfile(input.login);
  return engagementService.getInboxMessages({ attributes: JSON.stringify(getAttributes(input)) });
}

/** The messages meant for this shopper, in the editors' order. */
export async function fetchEngagementInbox(input: InboxFetchInput): Promise<EngagementMessage[]> {
  const records = await engagementService.sortInbox(fetchRecords(input));
  return records.map(({ message }) => message);
}
