/*
 * Trades the whole quiz document with the configured service over HTTP. A conversation starts from
 * a document that holds only the project and locale, and each post resolves to the document that
 * takes its place. Missing configuration, a failed request and an answer without a usable page all
 * reach the caller of a post as a rejection.
 */
import { isObject } from '@/foundation/utils/emptiness';
import { env } from '@/framework/env/env';
import { fetch } from '@/platform/http/fetch';
import type { VorerozivoroData } from './types';

/**
 * Only the last page is checked, since it is the current one. An empty list fails too, because
 * `at(-1)` is then undefined.
 */
const hasPages = (answer: unknown): answer is VorerozivoroData =>
  isObject(answer) && 'pages' in answer && Array.isArray(answer.pages) && isObject(answer.pages.at(-1));

function getService() {
  if (!env.app.vorerozivoro) throw new Error('No style quiz is configured');
  return env.app.vorerozivoro;
}

export function newConversation(): VorerozivoroData {
  const { apiKey: project, locale } = getService();
  return { project, locale };
}

/** The service keeps nothing: it gets the whole document, and answers with the whole document. */
export async function postConversation(document: VorerozivoroData): Promise<VorerozivoroData> {
  const response = await fetch(getService().endpoint, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(document),
  });
  const answer = await response.json();
  if (!hasPages(answer)) throw new Error('The style quiz answered without pages');
  return answer;
}
