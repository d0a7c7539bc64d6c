import { withPlainFailure } from '@/commerce/client/errors';
import { appTypeHeader } from '@/commerce/client/headers';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { NormalizedStore } from '@/commerce/records/store';
import type { StoreQuery } from '@/commerce/types';
import type { ListResult } from '@/commerce/wire/common';
import type { ProductDocument } from '@/commerce/wire/product';
import type { StoreDocument } from '@/commerce/wire/store';
import { getElementsByNumberGroup } from '@/foundation/utils/lists';
import { path } from '@/foundation/utils/path';
import { getUrlsParams } from '@/foundation/utils/url';
import type { ProductListMixin } from './ProductListMixin';
import { MAX_IDS_PER_REQUEST } from './ProductMixin';

/** The backend shares store stock only with a store associate's device, so the app poses as one. */
const STORE_ASSOCIATE_HEADERS = {
  'x-aos-store': '8080',
  'x-aos-associatenumber': '1234',
  'x-aos-associatename': 'Sales Associate',
  'x-deviceID': 'XXXX-XXXX:XXX',
  ...appTypeHeader,
};

/** It reads the hours' HTML, and the table of that language's characters is too large for a launch. */
const loadNormalizer = () => import('@/commerce/normalizers/store');

function placeOf({ postalCode, lat, long }: StoreQuery) {
  // Stores are found by the five digits alone.
  if (postalCode) return { postal_code: postalCode.replace(/^(\d{5})-\d{4}$/, '$1') };
  return lat && long ? { latitude: lat, longitude: long } : undefined;
}

/** Stores, and what they have in stock. */
export function StoreMixin(Base: ReturnType<typeof ProductListMixin>) {
  abstract class Client extends Base {
    /** Nothing when the query names no place. */
    async getStores(query: StoreQuery): Promise<NormalizedStore[] | undefined> {
      const place = placeOf(query);
      if (!place) return undefined;
      const params = getUrlsParams({
        client_id: this.clientId,
        country_code: 'US',
        locale: 'en-US',
        distance_unit: 'mi',
        start: 0,
        count: 30,
        ...(query.radius ? { max_distance: query.radius } : {}),
        ...(query.onlyBOPIS && { onlyBOPIS: true }),
        ...place,
      });
      return withPlainFailure(async () => {
        const { data = [] } = await this.authDocument<ListResult<StoreDocument>>('GET', `/stores?${params}`, {
          headers: STORE_ASSOCIATE_HEADERS,
        });
        const { normalizeNearbyStores } = await loadNormalizer();
        return normalizeNearbyStores(data);
      });
    }

    async getStoreDetails(storeId: string): Promise<NormalizedStore> {
      const document = await this.authDocument<StoreDocument>('GET', path`/stores/${storeId}`);
      const { normalizeStore } = await loadNormalizer();
      return normalizeStore(document);
    }

    getMyStore(storeId: string): Promise<NormalizedStore> {
      return this.getStoreDetails(storeId);
    }

    /** The product, or products, with their stock in the stores, whose ids are joined by commas. */
    getAvailableStoreProduct(id: string, storeIds: string): Promise<NormalizedProduct>;
    getAvailableStoreProduct(ids: string[], storeIds: string): Promise<NormalizedProduct[]>;
    async getAvailableStoreProduct(ids: string | string[], storeIds: string) {
      const query = path`?client_id=${this.clientId}&expand=prices,availability,images&locale=en-US&bopis_stores=${storeIds.split(',')}`;
      const read = <T>(url: string) =>
        this.authDocument<T>('GET', url + query, { headers: STORE_ASSOCIATE_HEADERS });
      if (!Array.isArray(ids))
        return this.middleware.fetchProduct(await read<ProductDocument>(path`/products/${ids}`));

      const answers = await Promise.all(
        getElementsByNumberGroup(ids, MAX_IDS_PER_REQUEST).map((batch) =>
          read<ListResult<ProductDocument>>(path`/products/(${batch})`),
        ),
      );
      return answers.flatMap((answer) => this.middleware.fetchProducts(answer));
    }
  }
  return Client;
}
