/*
 * Decides whether searches go to the proxy and builds the query text that identifies this install
 * there. The visitor is made on the first search, kept in storage and reused.
 */
import { stringify } from 'qs';
import { brandRules } from '@/foundation/brand/brandRules';
import { logError } from '@/foundation/errors/logError';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { randomUUID } from '@/platform/random/random';

interface Visitor {
  uuid: string;
  /** When the visitor first searched, in milliseconds. */
  ts: number;
}

/**
 * The brand is asked first, so a brand without a proxy does not read the storage.
 */
export async function shouldUseMulesoft(): Promise<boolean> {
  return brandRules.hasSearchProxy && (await getStorageValue(AsyncStorageKeys.MulesoftEnabled)) === 'true';
}

const visitorData = ({ uuid, ts }: Visitor, hitcount: '1' | '2') => ({
  hitcount,
  _br_uid_2: `uid=${uuid}`,
  ts,
  v: 'app',
});

/** Who the search proxy knows this install as. The hit count only tells new from returning. */
async function mulesoftExtraData() {
  const stored = await getStorageValue(AsyncStorageKeys.Mulesoft);
  // Text that is not JSON throws here, and getMulesoftURLParams then answers without the visitor.
  const known: Visitor | undefined = stored ? JSON.parse(stored) : undefined;
  if (known?.uuid) return visitorData(known, '2');

  const visitor = { uuid: randomUUID(), ts: Date.now() };
  // Not awaited, so the search does not wait for the write; if it fails, the next search makes
  // another visitor.
  setStorageValue(AsyncStorageKeys.Mulesoft, visitor).catch(logError);
  return visitorData(visitor, '1');
}

/**
 * With empty params the result starts with "&".
 */
export async function getMulesoftURLParams(params: object): Promise<string> {
  const query = stringify(params);
  try {
    const { _br_uid_2, v, ts, hitcount } = await mulesoftExtraData();
    // The proxy reads this parameter unencoded.
    return `${query}&_br_uid_2=${_br_uid_2}:v=${v}:ts=${ts}:hc=${hitcount}`;
  } catch (error) {
    logError(error);
    return query;
  }
}
