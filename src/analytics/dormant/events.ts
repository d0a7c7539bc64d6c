/*
 * Builds the senders for wardrobe, Bitmoji, swatch and style quiz interactions. The Adobe ones
 * pair a fixed hit name with a function that turns the caller's arguments into the hit's fields,
 * and the shared factories do the sending. The quiz sender bypasses those factories and calls
 * Braze directly.
 */
import { actionEvent, commonActionEvent, loginState } from '@/analytics/events/defineEvent';
import { productFields } from '@/analytics/events/product';
import { serializeProductId } from '@/analytics/hits/productsString';
import { Braze } from '@/platform/vendors/braze/braze';

export const bitmojiAnalyticsEvent = actionEvent('Bitmoji', (userId?: string) => ({
  ...loginState(userId),
  '&&events': 'event264',
}));

export const swatchViewAllAnalyticsEvent = actionEvent('Swatch view all', productFields);

export const enterMyWardrobeClickAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'MyWardrobeClick',
  eventName: 'Enter My Wardrobe Click',
  '&&events': 'event281',
}));

/**
 * The ID travels twice, bare in eVar184 and serialized in the products string, so both must come
 * from the same argument.
 */
export const wardrobeProductClickAnalyticsEvent = commonActionEvent('My Wardrobe', (productId: string) => ({
  actionName: 'WardrobeProductClick',
  eventName: 'Wardrobe Product Click',
  eVar184: productId,
  '&&products': serializeProductId(productId),
  '&&events': 'event282',
}));

/**
 * Here eVar184 holds the chosen filter, such as 'men', and not a product ID, so its meaning
 * depends on the counter sent beside it.
 */
export const wardrobeDivisionFilterClickAnalyticsEvent = commonActionEvent(
  'My Wardrobe',
  (filterValue: string) => ({
    actionName: 'WardrobeDivisionFilterClick',
    eventName: 'Wardrobe Division Filter Click',
    eVar184: filterValue,
    '&&events': 'event287',
  }),
);

export const dreamWardrobeSliderClickClickAnalyticsEvent = commonActionEvent(
  'My Wardrobe',
  (cardName: string) => ({
    actionName: 'DreamSliderClick',
    eventName: 'Dream Wardrobe Slider Click',
    cardName,
    '&&events': 'event288',
  }),
);

export function styleQuizSubmitBrazeEvent(): void {
  Braze.logCustomEvent('Style Quiz Submit');
}
