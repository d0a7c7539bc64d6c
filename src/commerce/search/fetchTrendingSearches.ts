import { plainFetch } from '@/commerce/client/plainFetch';
import { shouldUseMulesoft } from '@/commerce/client/searchProxy';
import { env } from '@/framework/env/env';
import { recordFailure } from '@/platform/failures/recordFailure';
import { parseDocument } from '@/platform/http/parseDocument';

const FALLBACK_TERMS = ['Tamsel Shirts', 'Linen', 'Sweaters'];

/** The terms that merchandisers put forward in the search. Never rejects. */
export async function fetchTrendingSearches(): Promise<string[]> {
  const { endpoint, clientId } = env.app.dataSource.apiConfig;
  try {
    const assetId = `${(await shouldUseMulesoft()) ? 'bloomreach-' : ''}searchflyout-trending-searches`;
    const answer = await plainFetch(`${endpoint}content/${assetId}?client_id=${clientId}`);
    if (!answer.ok) return FALLBACK_TERMS;

    const terms: { text: string }[] = parseDocument(answer.json<{ c_jsonBody: string }>().c_jsonBody);
    return terms.map(({ text }) => text);
  } catch (error) {
    recordFailure(error);
    return FALLBACK_TERMS;
  }
}
