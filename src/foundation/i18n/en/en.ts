import { joinTables } from '@/foundation/i18n/joinTables';
import { accessibilityStrings } from './accessibilityStrings';
import { accountStrings } from './accountStrings';
import { bagStrings } from './bagStrings';
import { browsingStrings } from './browsingStrings';
import { checkoutStrings } from './checkoutStrings';
import { commonStrings } from './commonStrings';
import { memberExtrasStrings } from './memberExtrasStrings';
import { monitoringStrings } from './monitoringStrings';
import { ordersStrings } from './ordersStrings';
import { paymentsStrings } from './paymentsStrings';
import { personalStrings } from './personalStrings';
import { productExtrasStrings } from './productExtrasStrings';
import { productStrings } from './productStrings';
import { showcaseStrings } from './showcaseStrings';
import { signInStrings } from './signInStrings';
import { storesStrings } from './storesStrings';

/**
 * The app's English texts, those of every launch first. Leading and trailing spaces and line breaks are part of a text:
 * screens join labels to values, and the pieces of a sentence to its link.
 */
export const en = joinTables(
  () => commonStrings,
  () => accessibilityStrings,
  () => monitoringStrings,
  () => personalStrings,
  () => memberExtrasStrings,
  () => browsingStrings,
  () => productStrings,
  () => productExtrasStrings,
  () => storesStrings,
  () => bagStrings,
  () => checkoutStrings,
  () => paymentsStrings,
  () => signInStrings,
  () => accountStrings,
  () => ordersStrings,
  () => showcaseStrings,
);
