/*
 * Collects products, promotions, impressions and actions, then folds them into the next hit and
 * posts it as form text. Items and actions must be given before the hit they belong to, because
 * sending empties both stores. Items get numbered key prefixes so that several of a kind fit in
 * one flat parameter set, while actions and the hit merge in unprefixed.
 */
import { groupBy } from 'es-toolkit/array/groupBy';
import { mapKeys } from 'es-toolkit/object/mapKeys';
import {
  type Action,
  type CollectedItem,
  type Hit,
  ParameterSet,
  type ProtocolParameters,
} from './ParameterSet';

const COLLECTION_ENDPOINT = 'https://www.google-analytics.com/collect';

export interface MeasurementTransport {
  post(url: string, body: string, config: { headers: Record<string, string> }): Promise<unknown>;
}

/**
 * Numbers start at 1 and follow array order: with prefix 'pr', items with id '100' and '200'
 * become pr1id and pr2id.
 */
const numbered = (prefix: string, items: ProtocolParameters[]): ProtocolParameters =>
  Object.assign({}, ...items.map((item, index) => mapKeys(item, (_, key) => `${prefix}${index + 1}${key}`)));

/** Impressions are numbered within their list, and the lists among themselves. */
const numberedImpressions = (impressions: ProtocolParameters[]): ProtocolParameters =>
  Object.assign(
    {},
    ...Object.values(groupBy(impressions, ({ list }) => String(list))).map((items, index) => ({
      [`il${index + 1}nm`]: items[0]?.list,
      ...numbered(
        `il${index + 1}pi`,
        items.map(({ list, ...fields }) => fields),
      ),
    })),
  );

/** The measurement-protocol client. What it collects goes out, once, with the next hit. */
export class Analytics {
  private items: CollectedItem[] = [];
  /**
   * Keyed by kind, so one product, one promotion and one traffic action can wait together.
   */
  private readonly actions = new Map<Action['kind'], Action>();

  constructor(
    private readonly trackerId: string,
    private readonly clientId: string | undefined,
    private readonly version: number | undefined,
    private readonly userAgent: string,
    private readonly transport: MeasurementTransport,
  ) {}

  add(item: CollectedItem) {
    this.items.push(item);
  }

  set(action: Action) {
    this.actions.set(action.kind, action);
  }

  send(hit: Hit): Promise<unknown> {
    // Later entries win on equal keys: session fields first, then items, actions and finally the
    // hit. An undefined cid is left out when the query is written.
    const payload = new ParameterSet({
      v: this.version ?? 1,
      tid: this.trackerId,
      cid: this.clientId,
      ua: this.userAgent,
      ...numbered('pr', this.collected('product')),
      ...numbered('promo', this.collected('promo')),
      ...numberedImpressions(this.collected('impression')),
    });
    for (const action of this.actions.values()) payload.set(action.parameters);
    payload.set(hit.parameters);

    // Cleared before posting, so anything added while the request is under way belongs to the
    // following hit. A failed post does not bring the old items back.
    this.items = [];
    this.actions.clear();

    return this.transport.post(COLLECTION_ENDPOINT, payload.toQueryString(), {
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    });
  }

  /**
   * Filtering keeps the order of adding, which decides the numbers the items receive.
   */
  private collected(kind: CollectedItem['kind']) {
    return this.items.filter((item) => item.kind === kind).map((item) => item.parameters);
  }
}
