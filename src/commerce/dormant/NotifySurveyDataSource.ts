import { AlchemerDataSource, type ResponseInput, responsesOf } from '@/commerce/survey/AlchemerDataSource';
import type { SurveyResponse } from '@/commerce/survey/wire';

/** Also keeps surveys that ask for nothing but an address, of which this app has none. */
export class NotifySurveyDataSource extends AlchemerDataSource {
  /** Every member's responses. */
  async getNotifySurveyResponses(pollId: string): Promise<SurveyResponse[]> {
    return (await this.send<SurveyResponse[]>({ url: responsesOf(pollId) })) ?? [];
  }

  async addNotifySurveyResponse({ pollId, contactId }: ResponseInput): Promise<void> {
    const params = { 'data[ContactID][value]': contactId };
    await this.send({ method: 'PUT', url: responsesOf(pollId), data: { contactId }, params });
  }
}
