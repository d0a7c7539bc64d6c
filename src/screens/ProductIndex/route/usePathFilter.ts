import { useEffect, useState } from 'react';
import type { SelectedRefinements } from '@/commerce/records/listing';
import { logError } from '@/foundation/errors/logError';
import { useRouteQuery } from '@/framework/navigator/routeHooks';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';
import { findAndApplyFilter } from './findAndApplyFilter';
import { parseUrlQueryParams } from './parseUrlQueryParams';

const SETTLE_MS = 1500;

/** Applies the route's filter path, and what its query refines that by, once the details are known. True until the grids may load. */
export function usePathFilter(filter: string | undefined): boolean {
  const { applyFilters, details, listing, query } = usePIPProvider();
  const routeQuery = useRouteQuery();
  const [stage, setStage] = useState<'waiting' | 'applied' | 'settled'>(filter ? 'waiting' : 'settled');

  const apply = useEffectEvent(async () => {
    if (!filter || !details) return;
    const refinedBy = parseUrlQueryParams(routeQuery);
    const getHeld = () => listing.getQueries().query.refinements;
    const held = getHeld();
    // What the shopper has picked meanwhile was picked from the listing without the link's filter.
    const applyFirst = (found: SelectedRefinements) => {
      if (getHeld() === held) applyFilters(found);
    };
    await findAndApplyFilter({ filter, refinedBy }, details.refinements, applyFirst, query);
  });
  const canApply = stage === 'waiting' && details !== undefined;
  useEffect(() => {
    if (!canApply) return;
    apply()
      .catch(logError)
      .finally(() => setStage('applied'));
  }, [canApply]);

  useEffect(() => {
    if (stage !== 'applied') return;
    const timer = setTimeout(() => setStage('settled'), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [stage]);

  return stage !== 'settled';
}
