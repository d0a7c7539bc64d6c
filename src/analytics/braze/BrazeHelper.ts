import { addMonths } from 'date-fns/addMonths';
import { formatISO } from 'date-fns/formatISO';
import { neverRejecting } from '@/analytics/neverFailing';
import { silentRequestNotificationPermission } from '@/foundation/permissions/notifications';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Braze } from '@/platform/vendors/braze/braze';
import type { BrazeContentCard } from '@/platform/vendors/braze/types';
import { BrazeAnalyticsSingleton } from './BrazeAnalyticsSingleton';
import { brazeFeatureEnabled } from './brazeFeatureEnabled';

export interface InboxContentCard extends BrazeContentCard {
  shortCardDescription: string;
  longCardDescription: string;
}

/** Marketers write a card's preview and its full text into one field, ruled off from each other. */
const DESCRIPTION_RULE = /-{10,}/;

/** Lets start-up create the reporter and hand it the store first. */
const MONTHLY_UPLOAD_DELAY = 4000;

/** The given cards, or those that the SDK holds. When it cannot tell, `known` has to do. */
async function getContentCards(
  cards?: (BrazeContentCard | undefined)[],
  known: InboxContentCard[] = [],
): Promise<InboxContentCard[]> {
  try {
    return (cards ?? (await Braze.getContentCards())).flatMap((card) => {
      if (!card?.cardDescription || typeof card.cardDescription !== 'string') return [];
      const [shortCardDescription = '', longCardDescription = ''] =
        card.cardDescription.split(DESCRIPTION_RULE);
      return { ...card, shortCardDescription, longCardDescription };
    });
  } catch (error) {
    recordFailure(error);
    return known;
  }
}

async function monthlyBrazeChecker(): Promise<void> {
  const lastUpload = await getStorageValue(AsyncStorageKeys.BrazeMonthlyCheck);
  const now = new Date();
  // With a time of day, the date is read as local rather than UTC.
  if (lastUpload && now < addMonths(new Date(`${lastUpload}T00:00:00`), 1)) return;

  const upload = neverRejecting(async () => {
    BrazeAnalyticsSingleton.getInstance()?.uploadBrazeUserData();
    await setStorageValue(AsyncStorageKeys.BrazeMonthlyCheck, formatISO(now, { representation: 'date' }));
  });
  setTimeout(upload, MONTHLY_UPLOAD_DELAY);
}

export const BrazeHelper = {
  changeUser: (userId: string) => Braze.changeUser(userId),
  setEmail: (email: string) => Braze.setEmail(email),
  setFirstName: (firstName: string) => Braze.setFirstName(firstName),
  requestContentCardsRefresh: () => Braze.requestContentCardsRefresh(),
  logContentCardClicked: (cardId: string) => Braze.logContentCardClicked(cardId),
  logContentCardDismissed: (cardId: string) => Braze.logContentCardDismissed(cardId),
  logContentCardImpression: (cardId: string) => Braze.logContentCardImpression(cardId),
  requestPushPermission: silentRequestNotificationPermission,
  getContentCards,
  monthlyBrazeChecker,
  brazeFeatureEnabled,
};
