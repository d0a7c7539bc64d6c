/*
 * Looks up a Braze feature flag and logs an impression of it; a flag that is not found counts as
 * off.
 */
import { Braze } from '@/platform/vendors/braze/braze';

export enum BrazeFeatureFlags {
  AR_BUTTON = 'enable_pdp_ar_button',
  PDP_ADD_TO_BAG_BTN = 'pdp_add_to_bag_button',
}

export async function brazeFeatureEnabled(flagId: BrazeFeatureFlags): Promise<boolean> {
  const flag = await Braze.getFeatureFlag(flagId);
  Braze.logFeatureFlagImpression(flagId);
  return flag?.enabled ?? false;
}
