import { minBy } from 'es-toolkit/array/minBy';
import { randomInt } from 'es-toolkit/math/randomInt';
import { path } from '@/foundation/utils/path';
import { env } from '@/framework/env/env';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { type RequestConfig, responseOf } from '@/platform/http/HttpClient';
import { alchemerHiddenQuestionId, alchemerHiddenSfccId, alchemerQuestionId } from './questionIds';
import type { SurveyAnswer, SurveyResponse } from './wire';

export interface ResponseInput {
  pollId: string;
  /** The member's e-mail address. */
  contactId: string;
  /** The member's customer number. */
  sfccId?: string;
  /** A request to be notified answers no question. */
  questionId?: string;
  /** The chosen option, or "value" for a free text. */
  answerId?: string;
  response?: string;
}

const MAX_PAGE_SIZE = 500;

interface ResponseAddress {
  pollId: string;
  existingResponseId: string;
}

export const responsesOf = (pollId: string) => path`survey/${pollId}/surveyresponse`;

const addressOf = ({ pollId, existingResponseId }: ResponseAddress) =>
  responsesOf(pollId) + path`/${existingResponseId}`;

const written = ({ contactId, sfccId, questionId, answerId, response }: ResponseInput) => ({
  data: { contactId },
  params: {
    ...(questionId && answerId && { [`data[${questionId}][${answerId}]`]: response || 'Yes' }),
    [`data[${alchemerHiddenQuestionId}][value]`]: contactId,
    [`data[${alchemerHiddenSfccId}][value]`]: sfccId,
  },
});

function answerOf(record: SurveyResponse | undefined, questionId: string): string {
  const { options, answer } = record?.survey_data?.[questionId] ?? {};
  return String(minBy(Object.values(options ?? {}), ({ id }) => Number(id))?.id ?? answer ?? '');
}

/** The survey service: a poll is a survey, and a member's vote or request to be notified is a response in it. */
export class AlchemerDataSource {
  private readonly client: QVNetwork;

  constructor(settings: typeof env.app.alchemerDataSource) {
    const { baseURL, apiKey, apiSecret } = settings?.networkClient ?? {};
    this.client = new QVNetwork({ baseURL, params: { api_token: apiKey, api_token_secret: apiSecret } });
  }

  /** The member's response, if they have one. */
  async getSurveyResponses(lookup: { pollId: string; email: string; questionId?: string }) {
    const records = await this.send<SurveyResponse[]>({
      url: responsesOf(lookup.pollId),
      params: {
        'filter[field][0]': `[question(${alchemerHiddenQuestionId})]`,
        'filter[operator][0]': '=',
        'filter[value][0]': lookup.email,
        // For a minute the service answers equal reads alike, whatever has been written since. Only the first response counts.
        resultsperpage: randomInt(1, MAX_PAGE_SIZE),
      },
    });
    if (!Array.isArray(records)) throw new Error('The survey service sent no responses');
    const [record] = records;
    return {
      record,
      answer: answerOf(record, lookup.questionId ?? alchemerQuestionId),
      existingResponseId: String(record?.id ?? ''),
    };
  }

  async createSurveyResponse(input: ResponseInput): Promise<SurveyResponse> {
    const url = responsesOf(input.pollId);
    const record = await this.send<SurveyResponse>({ method: 'PUT', url, ...written(input) });
    if (!record?.id) throw new Error('The survey service made no response');
    return record;
  }

  async updateSurveyResponse(input: ResponseInput & ResponseAddress): Promise<void> {
    await this.send({ method: 'POST', url: addressOf(input), ...written(input) });
  }

  /** A response that has gone already counts as deleted. */
  async deleteSurveyResponse(address: ResponseAddress): Promise<void> {
    try {
      await this.send({ method: 'DELETE', url: addressOf(address) });
    } catch (error) {
      if (responseOf(error)?.status !== 404) throw error;
    }
  }

  protected async send<Data>(request: RequestConfig): Promise<Data | undefined> {
    const { data: body } = await this.client.request<SurveyAnswer<Data> | null>(request);
    // Some refusals come with status 200, and so does what a proxy answers in the service's place.
    if (!(body?.result_ok ?? body?.data)) {
      throw new Error('The survey service refused the request');
    }
    return body?.data;
  }
}

export const alchemerDataSource = new AlchemerDataSource(env.app.alchemerDataSource);
