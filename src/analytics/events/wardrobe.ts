import { serializeProductId } from '@/analytics/hits/productsString';
import { commonActionEvent } from './defineEvent';

export const wardrobeCardClickAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'Wardrobe',
  eventName: 'Wardrobe Card',
  '&&events': 'event38',
}));

export const enterMyWardrobeClickAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'MyWardrobeClick',
  eventName: 'Enter My Wardrobe Click',
  '&&events': 'event281',
}));

export const wardrobeProductClickAnalyticsEvent = commonActionEvent('My Wardrobe', (productId: string) => ({
  actionName: 'WardrobeProductClick',
  eventName: 'Wardrobe Product Click',
  eVar184: productId,
  '&&products': serializeProductId(productId),
  '&&events': 'event282',
}));

export const wardrobeBrandCardClickAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'WardrobeBrandCardClick',
  eventName: 'Wardrobe Brand Card Click',
  '&&events': 'event285',
}));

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

export const wardrobeMoreStylesCarouselSwipeAnalyticsEvent = commonActionEvent('My Wardrobe', () => ({
  actionName: 'WardrobeCarouselSwipe',
  eventName: 'Wardrobe "More Styles" Carousel Swipe',
  '&&events': 'event289',
}));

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
