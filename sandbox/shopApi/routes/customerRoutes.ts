/*
 * Registers members and lets them read and change their own data, directly on the objects that the
 * shop holds in memory. Each handler that takes a body checks it against a yup schema before it
 * looks up the shopper, so a malformed request is refused before any state is touched. A new
 * account starts from a guest's token: the guest's id leads to the orders that move to the new
 * member. The profile and password routes start from requireMember instead and change the member
 * that it returns.
 */
import { pickBy } from 'es-toolkit/object/pickBy';
import { Hono } from 'hono';
import { array, number, object, string } from 'yup';
import { assertEmailIsFree, findMemberByEmail, registerMember } from '@/sandbox/shop/customers/members';
import { hashPassword, passwordMatches } from '@/sandbox/shop/customers/passwords';
import { styleQuizAttributes } from '@/sandbox/shop/customers/styleQuiz';
import type { Member, Shop } from '@/sandbox/shop/types';
import { requireMember, requireShopper } from '@/sandbox/shopApi/access';
import { customerDocument } from '@/sandbox/shopApi/documents/customerDocuments';
import { Fault } from '@/sandbox/shopApi/Fault';
import { onPut, readBody, requireById } from '@/sandbox/shopApi/requests';

const password = string().min(8).required();

const registrationSchema = object({
  password,
  customer: object({
    login: string().required(),
    email: string().email().required(),
    first_name: string(),
    last_name: string().required(),
  }).required(),
});

/** What is kept as it was sent. Any other field is refused. */
const profileFields = {
  gender: number().integer().min(0).max(8),
  phone_mobile: string().max(32),
  c_day: number().integer().min(1).max(31),
  c_month: number().integer().min(1).max(12),
  c_mystore: string(),
};

const profileSchema = object({
  ...profileFields,
  email: string().email(),
  first_name: string(),
  last_name: string(),
  c_styleQuizData: array(object({ questionSlug: string().required(), slug: string().defined() })),
}).noUnknown();

/**
 * Only the new password must have eight characters. The current one need only be present, since it
 * is merely compared.
 */
const passwordChangeSchema = object({ current_password: string().required(), password });

/** What a guest has just ordered belongs to the account that the guest opens. The basket stays the guest's. */
function claimOrders(shop: Shop, guestId: string, member: Member) {
  // The customer id stands on the order and again on its basket, so both are changed together;
  // otherwise the two would name different owners.
  for (const order of shop.orders.filter(({ customerId }) => customerId === guestId)) {
    order.customerId = member.id;
    order.basket.customerId = member.id;
  }
}

export function customerRoutes(shop: Shop) {
  const routes = new Hono();

  routes.post('/customers', async (c) => {
    const { customer, ...body } = await readBody(c, registrationSchema);
    const { customerId } = requireShopper(shop, c);
    // A token whose customer id is already a member's belongs to someone signed in, not to a
    // guest.
    if (shop.members.has(customerId)) {
      throw new Fault(400, 'CustomerAlreadyRegisteredException', 'You are already signed in.');
    }
    const member = registerMember(shop, {
      email: customer.email,
      firstName: customer.first_name ?? '',
      lastName: customer.last_name,
      password: body.password,
    });
    // The second header counts only when the first is absent: 'false' in the first and 'true' in
    // the second gives false.
    member.subscribed = (c.req.header('addtoemaillist') ?? c.req.header('addtoemaillistcheckout')) === 'true';
    claimOrders(shop, customerId, member);
    return c.json(customerDocument(member));
  });

  routes.post('/customers/password_reset', async (c) => {
    const body = await readBody(c, object({ identification: string().required() }));
    const member = findMemberByEmail(shop, body.identification);
    if (!member) throw new Fault(404, 'CustomerNotFoundException', 'No customer was found.');
    shop.passwordResets.push(member.email);
    return c.body('');
  });

  routes.get('/customers/:customerId', (c) =>
    c.json(customerDocument(requireMember(shop, c), c.req.query('expand')?.split(','))),
  );

  routes.patch('/customers/:customerId', async (c) => {
    const body = await readBody(c, profileSchema);
    const member = requireMember(shop, c);
    const cardId = c.req.header('x-customer-paymentinstrumentid');
    // The email and the card are checked before anything is assigned, so a refusal of either
    // leaves the member unchanged.
    if (body.email) assertEmailIsFree(shop, body.email, member);
    if (cardId) member.defaultCardId = requireById(member.cards, cardId, 'PaymentInstrument').id;

    // An empty email keeps the old one because of ||, whereas ?? lets an empty string replace a
    // name.
    member.email = body.email || member.email;
    member.firstName = body.first_name ?? member.firstName;
    member.lastName = body.last_name ?? member.lastName;
    // Of a body with gender and first_name, only gender is copied here; the names and the email
    // have fields of their own on the member.
    Object.assign(
      member.profile,
      pickBy(body, (_, name) => name in profileFields),
    );
    // Without the header the quiz answers pass validation but are not used. The derived attributes
    // come last, so they win over profile fields of the same name.
    if (body.c_styleQuizData && c.req.header('x-style-quiz-request') === 'true') {
      Object.assign(member.profile, styleQuizAttributes(body.c_styleQuizData));
    }
    return c.json(customerDocument(member));
  });

  onPut(routes, '/customers/:customerId/password', async (c) => {
    const body = await readBody(c, passwordChangeSchema);
    const member = requireMember(shop, c);
    if (!passwordMatches(body.current_password, member.passwordHash)) {
      throw new Fault(400, 'UpdatePasswordException', 'The current password is wrong.');
    }
    member.passwordHash = hashPassword(body.password);
    return c.body(null, 204);
  });

  return routes;
}
