/*
 * Adds profile attributes, segments and inbox reads to the engagement client. Attribute changes go
 * through one helper that needs a profile and reports success as a boolean. The reads differ on
 * failure: getSegments() gives undefined, while a failed message request rejects to the caller.
 */
import { EngagementService } from '@/commerce/engagement/EngagementService';
import { type EngagementInboxRecord, readRecords } from '@/commerce/engagement/inboxRecords';
import type { MessageDocument, ProfileAttribute } from '@/commerce/engagement/wire';
import { path } from '@/foundation/utils/path';
import { recordFailure } from '@/platform/failures/recordFailure';

/** The client of an app that describes its shoppers to the engagement API, and reads what is meant for their segments. */
export class ProfiledEngagementService extends EngagementService {
  setProfileAttributes(attributes: ProfileAttribute[]): Promise<boolean> {
    // The list is serialized here, whereas the single attribute below goes as an object that also
    // carries the app's id.
    return this.changeProfile('setAttributes', JSON.stringify(attributes));
  }

  setProfileAttribute(key: string, value: string): Promise<boolean> {
    return this.changeProfile('setAttribute', { key, value, appId: this.appId });
  }

  getSegments(attribute: string): Promise<unknown> {
    return this.client.get(path`/App/${this.appId}/getSegments`, { params: { attribute } }).then(
      ({ data }) => data,
      () => undefined,
    );
  }

  async getMessages(): Promise<EngagementInboxRecord[]> {
    const address = path`/PublishedMessages/getForProfile/${this.requireProfile()}`;
    return readRecords((await this.client.get<MessageDocument[]>(address)).data);
  }

  /**
   * Addressed by app and segment, so unlike getMessages() it asks for no profile. The flag travels
   * in the body of a POST.
   */
  async getInboxBySegment(segment: string, segmentOnly: boolean): Promise<EngagementInboxRecord[]> {
    const address = path`/App/${this.appId}/getInboxBySegment/${segment}`;
    return readRecords((await this.client.post<MessageDocument[]>(address, { segmentOnly })).data);
  }

  private async changeProfile(change: string, body: unknown): Promise<boolean> {
    if (!this.profileId) return false;
    const answer = await this.client
      .post(path`/Profiles/${this.profileId}/${change}`, body)
      .catch(recordFailure);
    // Only 204 counts as done: a 400, a 200 or a recorded failure without an answer gives false.
    return answer?.status === 204;
  }
}
