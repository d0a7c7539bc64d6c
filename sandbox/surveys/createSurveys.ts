/*
 * Imitates a survey service over the shop's own list of responses, which its handlers filter,
 * extend, change and shorten in place. Every survey route first passes a check of the token pair
 * and then of the survey's id. Writes carry their values in the query string, which is parsed
 * against the survey's kind of question before anything is stored. Reads are remembered by URL for
 * a while, so a write may not show in a repeated read at once.
 */
import { type Context, Hono } from 'hono';
import { settings } from '@/sandbox/settings';
import type { Shop, SurveyResponse } from '@/sandbox/shop/types';
import { findSurvey } from './sampleSurveys';

const RESPONSES = '/survey/:surveyId/surveyresponse';
/**
 * A second name under which a write may set the email address; documents give it back under the
 * email question only.
 */
const CONTACT = 'ContactID';
const QUESTIONS = { email: '2', answer: '3', customerNumber: '4' };

const refuse = (c: Context, code: 400 | 401 | 404, message: string) =>
  c.json({ result_ok: false, code, message }, code);

/**
 * A choice is reported as an option keyed by its id: "10002" becomes options with the key 10002,
 * the numeric id 10002 and the answer "Yes". A free text is reported as it is. Without an answer
 * the question is left out altogether.
 */
function responseDocument({ id, surveyId, email, customerNumber, answer }: SurveyResponse) {
  const isText = findSurvey(surveyId)?.answers === 'text';
  const given =
    answer && (isText ? { answer } : { options: { [answer]: { id: Number(answer), answer: 'Yes' } } });
  return {
    id: String(id),
    status: 'Complete',
    survey_data: {
      [QUESTIONS.email]: { answer: email },
      ...(given && { [QUESTIONS.answer]: given }),
      [QUESTIONS.customerNumber]: { answer: customerNumber },
    },
  };
}

/** What a request's `data[question][option]` parameters set. Nothing if the survey has no such question or option. */
function fieldsOf(c: Context): Partial<SurveyResponse> | undefined {
  // Undefined for a survey that asks nothing, and then a parameter for the answer question makes
  // the whole request invalid.
  const answers = findSurvey(c.req.param('surveyId'))?.answers;
  const fields: Partial<SurveyResponse> = {};
  for (const [name, value] of Object.entries(c.req.query())) {
    // The name "data[3][10002]" gives the question "3" and the option "10002".
    const [, question, option = ''] = /^data\[(.*)\]\[(.*)\]$/.exec(name) ?? [];
    const isValue = option === 'value';
    // Parameters of another form, such as the tokens, are passed over instead of refused.
    if (question === undefined) continue;
    if ((question === QUESTIONS.email || question === CONTACT) && isValue) fields.email = value;
    else if (question === QUESTIONS.customerNumber && isValue) fields.customerNumber = value;
    else if (question !== QUESTIONS.answer) return undefined;
    else if (answers === 'text' && isValue) fields.answer = value;
    else if (answers !== 'text' && answers?.includes(option)) fields.answer = option;
    else return undefined;
  }
  return fields;
}

/** How long an equal read is given the same answer, whatever has been written since. */
const HELD_FOR_MS = 60_000;

/** The survey service. Like a real one, it takes any number of responses from one address. */
export function createSurveys({ surveyResponses }: Shop) {
  // Counts up over all surveys and is never lowered, so a deleted response's id is not given out
  // again by this instance.
  let lastId = 0;
  const answers = new Map<string, { at: number; answer: object }>();
  const responsesOf = (c: Context) =>
    surveyResponses.filter(({ surveyId }) => surveyId === c.req.param('surveyId'));
  // Looks only among the survey's own responses, so an id that belongs to another survey counts as
  // not found.
  const named = (c: Context) => responsesOf(c).find(({ id }) => String(id) === c.req.param('id'));

  return new Hono()
    .use('/survey/:surveyId/*', async (c, next) => {
      const { api_token, api_token_secret } = c.req.query();
      if (api_token !== settings.surveyToken || api_token_secret !== settings.surveyTokenSecret) {
        return refuse(c, 401, 'Login failed / Invalid auth token');
      }
      return findSurvey(c.req.param('surveyId')) ? next() : refuse(c, 404, 'Survey not found');
    })
    .get(RESPONSES, (c) => {
      // The key is the full URL, so another filter or page size is worked out afresh. Refused
      // reads are not kept.
      const held = answers.get(c.req.url);
      if (held && Date.now() - held.at < HELD_FOR_MS) return c.json(held.answer);
      const [field, operator, value] = ['field', 'operator', 'value'].map((part) =>
        c.req.query(`filter[${part}][0]`),
      );
      // The one filter supported is equality on the email question; without a filter field all the
      // survey's responses are listed.
      if (field && (field !== `[question(${QUESTIONS.email})]` || operator !== '=')) {
        return refuse(c, 400, 'Unsupported filter');
      }
      const data = responsesOf(c)
        .filter(({ email }) => !field || email === value)
        .map(responseDocument);
      // The page is cut after the count is known: of 70 matches, 50 are sent by default while the
      // total still says 70.
      const page = data.slice(0, Number(c.req.query('resultsperpage') ?? 50));
      const answer = { result_ok: true, total_count: data.length, data: page };
      answers.set(c.req.url, { at: Date.now(), answer });
      return c.json(answer);
    })
    .put(RESPONSES, (c) => {
      const fields = fieldsOf(c);
      if (!fields) return refuse(c, 400, 'Invalid question or option');
      lastId += 1;
      const response = { ...fields, id: lastId, surveyId: c.req.param('surveyId') };
      surveyResponses.push(response);
      return c.json({ result_ok: true, data: responseDocument(response) });
    })
    .post(`${RESPONSES}/:id`, (c) => {
      const [response, fields] = [named(c), fieldsOf(c)];
      if (!response) return refuse(c, 404, 'Response not found');
      if (!fields) return refuse(c, 400, 'Invalid question or option');
      // Changes the stored object itself, and fields that the request does not name keep their
      // values.
      return c.json({ result_ok: true, data: responseDocument(Object.assign(response, fields)) });
    })
    .delete(`${RESPONSES}/:id`, (c) => {
      const response = named(c);
      if (!response) return refuse(c, 404, 'Response not found');
      // Removes from the shared array in place; a filtered copy would leave the shop's list as it
      // was.
      surveyResponses.splice(surveyResponses.indexOf(response), 1);
      return c.json({ result_ok: true });
    });
}
