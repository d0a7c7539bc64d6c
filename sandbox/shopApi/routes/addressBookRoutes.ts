/*
 * Serves a member's address book: reading it in pages and adding, changing or removing entries.
 * Each handler gets the member from requireMember and edits that member's own list. Two rules hold
 * across the handlers: ids are unique within a book, and preferredAddressId names an entry of the
 * book or is undefined.
 */
import { Hono } from 'hono';
import { string } from 'yup';
import type { Member, Shop } from '@/sandbox/shop/types';
import { requireMember } from '@/sandbox/shopApi/access';
import { savedAddressDocument } from '@/sandbox/shopApi/documents/customerDocuments';
import { Fault } from '@/sandbox/shopApi/Fault';
import { pageOf } from '@/sandbox/shopApi/readDocuments';
import { readBody, requireById } from '@/sandbox/shopApi/requests';
import { addressIn, addressSchema } from '@/sandbox/shopApi/schemas';

const newAddressSchema = addressSchema.shape({
  address_id: string().required(),
  last_name: string().required(),
});

/**
 * Ids are compared exactly, so 'home' and 'Home' can stand side by side.
 */
function assertIdIsFree(member: Member, addressId: string) {
  if (member.addresses.some(({ id }) => id === addressId)) {
    throw new Fault(400, 'AddressIdAlreadyInUseException', `'${addressId}' is already in use.`, {
      addressId,
    });
  }
}

export function addressBookRoutes(shop: Shop) {
  const routes = new Hono();

  routes.get('/', (c) => {
    const member = requireMember(shop, c);
    return c.json(
      pageOf(
        c,
        'customer_address',
        member.addresses.map((each) => savedAddressDocument(member, each)),
      ),
    );
  });

  routes.post('/', async (c) => {
    const body = await readBody(c, newAddressSchema);
    const member = requireMember(shop, c);
    assertIdIsFree(member, body.address_id);
    const saved = { id: body.address_id, address: addressIn(body) };
    member.addresses.push(saved);
    // The length is read after the push, so 1 means that the book was empty: a first address
    // becomes the preferred one unasked.
    if (body.preferred || member.addresses.length === 1) member.preferredAddressId = saved.id;
    return c.json(savedAddressDocument(member, saved));
  });

  routes.patch('/:addressId', async (c) => {
    const body = await readBody(c, addressSchema);
    const member = requireMember(shop, c);
    const saved = requireById(member.addresses, c.req.param('addressId'), 'Address');
    // A missing or empty address_id keeps the present id. The check for duplicates is skipped
    // then, as the entry would clash with itself.
    const id = body.address_id || saved.id;
    if (id !== saved.id) assertIdIsFree(member, id);

    // This must be read before the id changes below, or a renamed entry would no longer match
    // preferredAddressId.
    const wasPreferred = member.preferredAddressId === saved.id;
    // Without `preferred` in the body, a preferred entry stays so under its new id. An explicit
    // false clears the preference, but only if this entry held it.
    if (body.preferred ?? wasPreferred) member.preferredAddressId = id;
    else if (wasPreferred) member.preferredAddressId = undefined;
    // The entry is changed in place and keeps its position in the list. Its address becomes a new
    // object, so a basket that took the old one from the book keeps what it had.
    Object.assign(saved, { id, address: { ...saved.address, ...addressIn(body) } });
    return c.json(savedAddressDocument(member, saved));
  });

  routes.delete('/:addressId', (c) => {
    const member = requireMember(shop, c);
    const saved = requireById(member.addresses, c.req.param('addressId'), 'Address');
    member.addresses = member.addresses.filter((each) => each !== saved);
    // The first remaining address takes over the preference; an emptied book has none.
    if (member.preferredAddressId === saved.id) member.preferredAddressId = member.addresses[0]?.id;
    return c.body(null, 204);
  });

  return routes;
}
