/**
 * The values are the keys under which the environment lists each feature; one that doesn't match
 * finds no entry and reads as off.
 */
export const Features = {
  LIVECHAT: 'liveChat',
  WISHLIST: 'wishlist',
  REVIEWS: 'reviews',
  SHOP_TAB: 'shopTab',
  AR_EXPERIENCE: 'arExperience',
  COMPLETE_THE_LOOK: 'completeTheLook',
  YMAL_CAROUSEL: 'ymalCarousel',
  BOOK_AN_APPOINTMENT: 'bookAnAppointment',
  IN_STORE_EXPERIENCE: 'inStoreExperience',
  SNAPCHAT_CAMERA: 'snapChatCamera',
  STYLE_QUIZ: 'styleQuiz',
  APPS_FLYER: 'appsFlyer',
  SCREENSHOT_SHARE: 'screenshotShare',
  APP_ICONS: 'appIcons',
  BRAZE: 'braze',
  SDD: 'sameDayDelivery',
} as const;
/**
 * The union of the values, so 'liveChat' and not 'LIVECHAT'.
 */
export type Features = (typeof Features)[keyof typeof Features];
