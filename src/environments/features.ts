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

/** There is only the one launcher icon for the second brand. */
export const featuresOf: Record<BrandPrefix, FeatureTable> = {
  qm: { ...sharedFeatures, appIcons: inUS },
  tamsel: sharedFeatures,
};
