/*
 * Answers store searches and lookups by id in the shape of the shop API. A search turns its query
 * into a position, measures the distance to each store, drops those too far away and sorts the
 * rest. Both routes build their entries with `storeDocument`, and only search results carry a
 * distance.
 */
import { sortBy } from 'es-toolkit/array/sortBy';
import { Hono } from 'hono';
import { findStore, stores, weekOf } from '@/sandbox/catalogue/stores';
import type { Store } from '@/sandbox/catalogue/types';
import { editorialImageUrl } from '@/sandbox/images/imageUrl';
import { Fault } from '@/sandbox/shopApi/Fault';
import { readDocuments, resultOf } from '@/sandbox/shopApi/readDocuments';
import { originOf } from '@/sandbox/shopApi/requests';
import { locate, milesBetween, type Position } from './geography';

/**
 * The custom fields are spread last, so they replace a field of the same name above.
 */
const storeDocument = (store: Store, origin: string) => ({
  _type: 'store',
  id: store.id,
  name: store.name,
  address1: store.address1,
  city: store.city,
  state_code: store.stateCode,
  postal_code: store.postalCode,
  country_code: 'US',
  phone: store.phone,
  latitude: store.latitude,
  longitude: store.longitude,
  image: editorialImageUrl(origin, store.picture, 'wide'),
  store_hours: weekOf(store).join(Number(store.id) % 2 ? '<br />\n' : '<br>\r\n'),
  c_locationNotesEnabled: true,
  c_locationNotesHeader: store.notes.header,
  c_locationNotes: store.notes.html,
  c_storetype: store.type,
  c_disablePickupInStore: !store.offersPickUp,
  c_disableFindInStore: !store.offersPickUp,
  ...store.custom,
});

function searchedPosition({
  postal_code,
  latitude,
  longitude,
}: Record<string, string>): Position | undefined {
  // A postal code wins over coordinates sent along with it. The values are still strings here, so
  // a latitude of `0` counts as given.
  if (postal_code) return locate(postal_code);
  if (latitude && longitude) return { latitude: Number(latitude), longitude: Number(longitude) };
  throw new Fault(400, 'MissingParameterException', 'A postal code or a position is required.');
}

function nearbyStores(parameters: Record<string, string>, origin: string) {
  const position = searchedPosition(parameters);
  // A place that `locate` does not know gives an empty list, whereas a search that names no place
  // at all ends in the 400 fault.
  if (!position) return [];
  // Stores without pick-up are dropped only when `onlyBOPIS` is exactly `true`. With no
  // `max_distance` the limit is infinity, so no store is too far; a store exactly at the limit is
  // kept.
  const documents = stores
    .filter((store) => store.offersPickUp || parameters.onlyBOPIS !== 'true')
    .map((store) => ({
      ...storeDocument(store, origin),
      distance: milesBetween(position, store),
      distance_unit: 'mi',
    }))
    .filter(({ distance }) => distance <= Number(parameters.max_distance ?? Number.POSITIVE_INFINITY));
  return sortBy(documents, ['distance']);
}

export const storeRoutes = () =>
  new Hono()
    .get('/stores', (c) => c.json(resultOf('store', nearbyStores(c.req.query(), originOf(c)))))
    .get('/stores/:ids', (c) =>
      readDocuments(c, 'Store', (id) => {
        const store = findStore(id);
        // An unknown id gives undefined here, and `readDocuments` deals with it.
        return store && storeDocument(store, originOf(c));
      }),
    );
