/*
 * Fetches a hero layout and keeps it in the state of the screen that asks. The hero is horizontal
 * at first, and may turn when the answer comes.
 */
import { useEffect, useState } from 'react';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import type { HeroLayout } from '@/features/product/ProductPage/types';
import { env } from '@/framework/env/env';
import { recordFailure } from '@/platform/failures/recordFailure';
import { ActionTypes, EventTypes } from '@/platform/vendors/monetate/types';

const isHeroLayout = (value: unknown): value is HeroLayout => value === 'horizontal' || value === 'vertical';

/** Asks the personalisation service which way the hero pages for this shopper. */
export async function monetatePdpCarouselExperience(): Promise<HeroLayout | undefined> {
  if (!env.app.monetate) return undefined;
  const client = await MonetateSingleton.getInstance().getPersonalizationInstance();
  // The page view is added before the question, so that the service can take it into account.
  client.addEvent(EventTypes.ContextPageView, {
    url: `${env.app.monetate.domain}/PDP`,
    pageType: 'PDP',
    categories: [],
    breadcrumbs: [],
  });
  const [decision] = await client.getActionsData([ActionTypes.OmniChannelJson], false);
  // Only the first decision is read, and unknown layouts are passed over instead of ending the
  // search.
  return decision?.actions?.map(({ json }) => json?.pdpCarouselLayout).find(isHeroLayout);
}

/** Asked once by each screen that shows products: "horizontal" until the service says otherwise. */
export function useMonetatePdpCarouselExperience(showsProducts = true): HeroLayout {
  const [layout, setLayout] = useState<HeroLayout>();
  useEffect(() => {
    // A failure is only recorded, so the hero keeps its default. Nothing is asked while
    // `showsProducts` is false.
    if (showsProducts) monetatePdpCarouselExperience().then(setLayout, recordFailure);
  }, [showsProducts]);
  return layout ?? 'horizontal';
}
