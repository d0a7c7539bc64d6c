import type { FeatureTable } from './types';

const inUS = { locale: ['en-US'] };

export const qm_features: FeatureTable = {
  liveChat: inUS,
  wishlist: inUS,
  completeTheLook: inUS,
  ymalCarousel: inUS,
  reviews: inUS,
  bookAnAppointment: inUS,
  inStoreExperience: inUS,
  snapChatCamera: inUS,
  shopTab: inUS,
  appsFlyer: inUS,
  screenshotShare: inUS,
  styleQuiz: inUS,
  dynatrace: inUS,
  arExperience: inUS,
  appIcons: inUS,
  braze: inUS,
  sameDayDelivery: inUS,
};
