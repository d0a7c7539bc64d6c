/*
 * Holds the texts of the shop's help, legal and care pages as `Page` values. `article` turns a
 * title and a record of headings and paragraphs into markup, and the constants are built once when
 * the module loads, then shared by all requests. `appointment` is a function because its heading
 * depends on the store. The router in `createStorefrontPages.ts` decides which address shows which
 * article.
 */
import { html } from 'hono/html';
import type { Page } from './layout';

/**
 * Sections appear in the order in which they are written, because `Object.entries` keeps the
 * insertion order of such keys. A heading that looks like a whole number would jump to the front,
 * and a heading used twice would keep only its last text. Headings and texts are escaped by
 * `html`, so markup written in them would show as plain characters.
 */
const article = (title: string, sections: Record<string, string>): Page => ({
  title,
  body: html`${Object.entries(sections).map(([heading, text]) => html`<h2>${heading}</h2><p>${text}</p>`)}`,
});

/**
 * Also the answer for help addresses that no earlier pattern claims, such as `/support` with an
 * unknown article.
 */
export const FAQ = article('Frequently Asked Questions', {
  'When will my order arrive?':
    'Standard shipping takes three to five business days and is free from $150. Same-day and next-day delivery are offered in selected cities.',
  'Can I pick up my order?':
    'Yes. Choose a store on the product page or in your bag, and we will write when your order is ready.',
  'How do I make a return?':
    'Send it back within 30 days with the prepaid label, or bring it to any of our stores.',
  'How do I reach you?': 'Call 1-800-555-0142 or write to care@davrinolvesk.example.',
});

export const PRIVACY = article('Privacy Notice', {
  'What we collect':
    'Your name, addresses and orders, and the way you use our shop. This is a demonstration shop: it forgets everything when it is restarted.',
  'How we use it':
    'To deliver your orders, to keep your account and, if you agree, to tell you about new collections.',
  'Your choices': 'You may see, correct or delete your details and leave our mailing list at any time.',
});

/**
 * The page test looks for this title straight after the `<h1>` tag, as it does for the privacy
 * notice, so a new title needs a change there too.
 */
export const TERMS = article('Terms of Use', {
  'About this shop': 'This is a demonstration shop. Nothing is charged and nothing is shipped.',
  'Orders and prices':
    'Prices are in US dollars. Tax and shipping are added at checkout, and an order stands once we have confirmed it.',
  'Your account':
    'Keep your password to yourself, and tell us at once if you think that someone else has used it.',
});

export const DATA_PROTECTION = article('Contact Our Data Protection Officer', {
  'Deleting your account':
    'Write to privacy@davrinolvesk.example from the address that you sign in with. We delete your account within 30 days, and confirm it by email.',
  'What we must keep': 'The law requires us to keep the records of past orders for seven years.',
});

/**
 * Reached only when `a=Gift-Services` comes first in the query of `/support`; otherwise the FAQ is
 * shown.
 */
export const GIFT_SERVICES = article('Gift Services', {
  'Gift boxes': 'Most pieces can be sent in our navy box, tied by hand, with a message of your own.',
  'Gift cards': 'Gift cards are sent by mail or by email, never expire, and cannot be exchanged for cash.',
});

export const HOME_DELIVERY = article('Home Shipping and Delivery', {
  'Lighting and rugs': 'These ship free and arrive within a week.',
  Furniture:
    'Each piece is made to order in eight to twelve weeks. Our team carries it in, sets it up and takes the packing away.',
});

export const HOME_CARE = article('Caring for Furniture and Rugs', {
  Upholstery: 'Turn the cushions weekly, keep them out of strong sun, and blot spills without rubbing.',
  Rugs: 'Vacuum without a beater bar, and turn the rug twice a year so that it wears evenly.',
});

export const MONOGRAM_PLACEMENT = article('Placement Guide', {
  Cuff: 'On the left cuff, just above the button.',
  Chest: 'On the left chest, centered on the pocket.',
  Hem: 'At the front hem, where only you will know.',
});

/**
 * The heading is a computed key: `SoHo` gives "At SoHo", while a missing or empty name gives "At
 * any of our stores". An unknown store therefore still gets a usable page.
 */
export const appointment = (storeName?: string) =>
  article('Book an Appointment', {
    [storeName ? `At ${storeName}` : 'At any of our stores']:
      'Spend an hour with one of our stylists, at no charge. Call 1-800-555-0142 to choose a time.',
  });
