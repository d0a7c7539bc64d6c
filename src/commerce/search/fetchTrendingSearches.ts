/*
 * Reads the search terms from a content asset and gives three fixed terms instead when the request
 * fails, is refused or brings no list.
 */
import { plainFetch } from '@/commerce/client/plainFetch';
import { shouldUseMulesoft } from '@/commerce/client/searchProxy';
import { type EditedReader, jsonOf, listOf, readRecord, record, text } from '@/commerce/normalizers/edited';
import { env } from '@/framework/env/env';
import { recordFailure } from '@/platform/failures/recordFailure';

const FALLBACK_TERMS = ['Tamsel Shirts', 'Linen', 'Sweaters'];

/**
 * Gives undefined for an entry that is no record.
 */
const term: EditedReader<string> = (value, name) => record(value, name)?.read('text', text);

/** The terms that merchandisers put forward in the search. Never rejects. */
export async function fetchTrendingSearches(): Promise<string[]> {
  const { endpoint, clientId } = env.app.dataSource.apiConfig;
  try {
    // With the proxy on, the id becomes "bloomreach-searchflyout-trending-searches".
    const assetId = `${(await shouldUseMulesoft()) ? 'bloomreach-' : ''}searchflyout-trending-searches`;
    const answer = await plainFetch(`${endpoint}content/${assetId}?client_id=${clientId}`);
    if (!answer.ok) return FALLBACK_TERMS;

    const asset = readRecord(answer.json(), 'The trending searches');
    // Only a missing list is replaced here; an empty one would be returned as it is.
    return asset.read('c_jsonBody', jsonOf(listOf(term))) ?? FALLBACK_TERMS;
  } catch (error) {
    recordFailure(error);
    return FALLBACK_TERMS;
  }
}
