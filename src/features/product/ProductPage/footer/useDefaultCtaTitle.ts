/*
 * Supplies the title for a plain add, starting with the standard text and switching once a Braze
 * flag has answered with another.
 */
import { useEffect, useState } from 'react';
import { BrazeFeatureFlags, brazeFeatureEnabled } from '@/analytics/braze/brazeFeatureEnabled';
import { keys, string } from '@/foundation/i18n/i18n';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Braze } from '@/platform/vendors/braze/braze';

async function getFlagTitle(): Promise<string | undefined> {
  const flag = BrazeFeatureFlags.PDP_ADD_TO_BAG_BTN;
  return (await brazeFeatureEnabled(flag)) ? Braze.getFeatureFlagStringProperty(flag, 'btn_text') : undefined;
}

/** "Add to bag", unless marketing may reword it and does. */
export function useDefaultCtaTitle(isCustomizable = false): string {
  const [flagTitle, setFlagTitle] = useState<string>();
  useEffect(() => {
    // A failed read is recorded and leaves the standard title in place.
    if (isCustomizable) getFlagTitle().then(setFlagTitle, recordFailure);
  }, [isCustomizable]);
  // An empty flag text also falls back, which ?? would let through.
  return flagTitle || string(keys.quickShop.addToBag);
}
