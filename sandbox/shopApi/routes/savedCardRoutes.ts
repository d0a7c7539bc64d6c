/*
 * Lists, adds and removes the cards on a member's account. Together the adding and removing routes
 * keep defaultCardId pointing at a card while there are any.
 */
import { Hono } from 'hono';
import { readEncryptedCard } from '@/sandbox/payments/cards';
import { newId } from '@/sandbox/shop/newId';
import type { Shop } from '@/sandbox/shop/types';
import { requireMember } from '@/sandbox/shopApi/access';
import { savedCardDocument } from '@/sandbox/shopApi/documents/customerDocuments';
import { resultOf } from '@/sandbox/shopApi/readDocuments';
import { readBody, requireById } from '@/sandbox/shopApi/requests';
import { paymentSchema } from '@/sandbox/shopApi/schemas';

export function savedCardRoutes(shop: Shop) {
  const routes = new Hono();

  routes.get('/', (c) => {
    const member = requireMember(shop, c);
    const method = c.req.query('payment_method_id');
    // The filter comes after the mapping because it compares the method in the finished document.
    // Without the query parameter all cards are kept.
    const documents = member.cards
      .map((card) => savedCardDocument(member, card))
      .filter((document) => !method || document.payment_method_id === method);
    return c.json(resultOf('customer_payment_instrument', documents));
  });

  routes.post('/', async (c) => {
    const body = await readBody(c, paymentSchema);
    const member = requireMember(shop, c);
    // The new id and token are written after the spread, so they win over anything of the same
    // name in the card that was read.
    const card = { ...readEncryptedCard(body), id: newId(), token: newId() };
    member.cards.push(card);
    // The first card becomes the default; later ones leave an existing default alone.
    member.defaultCardId ??= card.id;
    return c.json(savedCardDocument(member, card));
  });

  routes.delete('/:cardId', (c) => {
    const member = requireMember(shop, c);
    const card = requireById(member.cards, c.req.param('cardId'), 'PaymentInstrument');
    member.cards = member.cards.filter((each) => each !== card);
    // The first remaining card takes over as default. After the last card this is undefined, so
    // the next card added becomes the default again.
    if (member.defaultCardId === card.id) member.defaultCardId = member.cards[0]?.id;
    return c.body(null, 204);
  });

  return routes;
}
