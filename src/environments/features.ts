import omit from 'lodash/omit';
import type { BrandPrefix, FeatureTable } from './types';

const inUS = { locale: ['en-US'] };

const qm_features: FeatureTable = {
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

/** There is only the one launcher icon for the second brand. */
export const featuresOf: Record<BrandPrefix, FeatureTable> = {
  qm: qm_features,
  tamsel: omit(qm_features, 'appIcons'),
};
