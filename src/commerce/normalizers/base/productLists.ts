/*
 * Turns a customer's product lists, such as those tied to an event, into records. The list mapper
 * takes the item mapper as a parameter, so the same list code can serve items with different
 * product types. The standard path pairs it with productListItem, which joins an item's basic
 * members to its mapped product. Links, registrants, the shipping address and the event are
 * optional, and each stays undefined when the document lacks it.
 */
import { compact } from 'es-toolkit/array/compact';
import { toDate } from '@/commerce/normalizers/toDate';
import type {
  ItemLink,
  ProductList,
  ProductListItem,
  ProductListItemRecord,
  ProductListRecord,
  Registrant,
} from '@/commerce/records/productList';
import type { LinkDocument, ListResult } from '@/commerce/wire/common';
import type {
  ProductListDocument,
  ProductListItemDocument,
  RegistrantDocument,
} from '@/commerce/wire/productList';
import { product } from './products';

/**
 * The id is taken from the link's address_id, so a link that has none, whatever it points to, gets
 * an empty id.
 */
function itemLink(document?: LinkDocument): ItemLink | undefined {
  return (
    document && { id: document.address_id || '', link: document.link || '', title: document.title || '' }
  );
}

/**
 * Serves both the registrant and the co-registrant.
 */
function productListRegistrant(document?: RegistrantDocument): Registrant | undefined {
  if (!document) return undefined;
  return {
    email: document.email || '',
    firstName: document.first_name || '',
    lastName: document.last_name || '',
    role: document.role,
  };
}

/**
 * Carries only the id, city and names, not a full address record.
 */
function productListShippingAddress({ product_list_shipping_address: address }: ProductListDocument) {
  return (
    address && {
      id: address.address_id || '',
      city: address.city || '',
      firstName: address.first_name || '',
      lastName: address.last_name || '',
    }
  );
}

/**
 * The date goes through toDate, while the other members are texts that default to empty.
 */
function productListEvent({ event }: ProductListDocument) {
  return (
    event && {
      date: toDate(event.date),
      city: event.city || '',
      country: event.country || '',
      state: event.state || '',
      type: event.type || '',
    }
  );
}

/** A list's item, without its product. */
export function listItemBasics(document: ProductListItemDocument): ProductListItem<never> {
  // A quantity of 0 or none becomes 1, since || replaces zero as well, while purchasedQuantity
  // starts from 0. The never in the return type marks that no product is filled in yet.
  return {
    id: document.id,
    productId: document.product_id,
    type: document.type,
    priority: document.priority,
    public: document.public || false,
    quantity: document.quantity || 1,
    purchasedQuantity: document.purchased_quantity || 0,
    productDetailsLink: itemLink(document.product_details_link),
  };
}

/**
 * The item mapper decides the Product type of the whole list. It runs once for each item, in the
 * document's order, and map also passes it the index, so a mapper with an optional second
 * parameter should be wrapped.
 */
export function customerProductList<Product>(
  document: ProductListDocument,
  makeItem: (item: ProductListItemDocument) => ProductListItem<Product>,
): ProductList<Product> {
  // A list counts as private unless the document marks it public.
  return {
    id: document.id,
    type: document.type,
    name: document.name || '',
    description: document.description || '',
    public: document.public || false,
    items: (document.customer_product_list_items ?? []).map(makeItem),
    creationDate: toDate(document.creation_date),
    modifiedDate: toDate(document.last_modified),
    itemsLink: itemLink(document.items_link),
    registrant: productListRegistrant(document.registrant),
    coRegistrant: productListRegistrant(document.co_registrant),
    shippingAddressLink: itemLink(document.shipping_address_link),
    currentShippingAddressLink: itemLink(document.current_shipping_address_link),
    postEventShippingAddressLink: itemLink(document.post_event_shipping_address_link),
    shippingAddress: productListShippingAddress(document),
    event: productListEvent(document),
  };
}

export function productListItem(document: ProductListItemDocument): ProductListItemRecord {
  // The product is mapped only when the document carries it; otherwise the item has just its
  // productId to go by.
  return { ...listItemBasics(document), product: document.product && product(document.product, '') };
}

export function customerProductLists(answer: ListResult<ProductListDocument>): ProductListRecord[] {
  // Null lists are dropped here, because customerProductList reads its document at once and would
  // throw.
  return compact(answer.data ?? []).map((document) => customerProductList(document, productListItem));
}
