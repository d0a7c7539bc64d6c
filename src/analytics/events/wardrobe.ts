/*
 * Defines the hits of the wardrobe screen under the shared name 'My Wardrobe'. Card and button
 * clicks are fixed records without arguments, while carousel clicks take a product id and add it
 * to the hit.
 */
import { serializeProductId } from '@/analytics/hits/productsString';
import { commonActionEvent } from './defineEvent';

export const wardrobeCardClickAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'Wardrobe',
  eventName: 'Wardrobe Card',
  '&&events': 'event38',
}));

export const wardrobeBrandCardClickAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'WardrobeBrandCardClick',
  eventName: 'Wardrobe Brand Card Click',
  '&&events': 'event285',
}));

/**
 * The id is sent twice, as the plain field eVar184 and inside the products string, and both must
 * name the same product.
 */
export const wardrobeMoreStylesCarouselClickAnalyticsEvent = commonActionEvent(
  'My Wardrobe',
  (productId: string) => ({
    actionName: 'WardrobeCarouselClick',
    eventName: 'Wardrobe "More Styles" Carousel Click',
    eVar184: productId,
    '&&products': serializeProductId(productId),
    '&&events': 'event286',
  }),
);

/**
 * Matches the "More Styles" click in actionName and event number, so eventName is the one field
 * that says which carousel was used.
 */
export const wardrobeWeLoveThisCarouselClickAnalyticsEvent = commonActionEvent(
  'My Wardrobe',
  (productId: string) => ({
    actionName: 'WardrobeCarouselClick',
    eventName: 'Wardrobe "We love this" Carousel Click',
    eVar184: productId,
    '&&products': serializeProductId(productId),
    '&&events': 'event286',
  }),
);

/**
 * A swipe concerns the carousel and no single product, so it takes no id.
 */
export const wardrobeMoreStylesCarouselSwipeAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'WardrobeCarouselSwipe',
  eventName: 'Wardrobe "More Styles" Carousel Swipe',
  '&&events': 'event289',
}));

/**
 * Again eventName alone separates this from the "More Styles" swipe.
 */
export const wardrobeWeLoveThisCarouselSwipeAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'WardrobeCarouselSwipe',
  eventName: 'Wardrobe "We love this" Carousel Swipe',
  '&&events': 'event289',
}));

export const wardrobeExploreNowClickAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'WardrobeExploreNowClick',
  eventName: 'Wardrobe Explore Now Click',
  '&&events': 'event290',
}));

export const wardrobeNewArrivalsClickAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'WardrobeNewArrivalsClick',
  eventName: 'Wardrobe New Arrivals Click',
  '&&events': 'event291',
}));
