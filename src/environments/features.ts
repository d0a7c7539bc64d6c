import type { BrandPrefix, FeatureTable } from './types';

const inUS = { locale: ['en-US'] };

const sharedFeatures: FeatureTable = {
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
  braze: inUS,
  sameDayDelivery: inUS,
};

/** The second brand has only one launcher icon, so it offers no choice of them. */
export const featuresOf: Record<BrandPrefix, FeatureTable> = {
  qm: { ...sharedFeatures, appIcons: inUS },
  tamsel: sharedFeatures,
};
