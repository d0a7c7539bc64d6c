/*
 * Checks when `useGetPDPPromos` reports that promotions have been received: at once without ids,
 * after the answer, and after a failure.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { KNITWEAR_EVENT } from '@/sandbox/catalogue/promotions';
import { QueryProvider } from '@/state/QueryProvider';
import { aProduct } from '@/testing/records';
import '@/testing/clearQueries';
import { sandbox } from '@/testing/sandbox';
import { useGetPDPPromos } from './relatedLists';

const promoted = aProduct({ promotions: [KNITWEAR_EVENT.id] });

describe('useGetPDPPromos', () => {
  // Without ids the query is skipped and is never fetched, so `hasReceivedPromos` is true here
  // because of the missing ids.
  it('has nothing to wait for without promotions', () => {
    const { result } = renderHook(useGetPDPPromos, { initialProps: aProduct(), wrapper: QueryProvider });
    expect(result.current).toEqual({ promosList: [], hasReceivedPromos: true });
  });

  // The set itself is given no promotions and the second member has none, so the one found must
  // come from the first member.
  it('gives a set the promotions of its first member', async () => {
    const set = aProduct({ type: { set: true }, setProducts: [promoted, aProduct()] });
    const { result } = renderHook(useGetPDPPromos, { initialProps: set, wrapper: QueryProvider });
    expect(result.current.hasReceivedPromos).toBe(false);

    await waitFor(() => expect(result.current.hasReceivedPromos).toBe(true));
    expect(result.current.promosList).toMatchObject([{ id: KNITWEAR_EVENT.id }]);
  });

  it('stops waiting when the request fails', async () => {
    // Every attempt has to fail, or a retry by the query could succeed and hide the error.
    sandbox().breakRequest('/promotions', { status: 500 }, { times: Number.POSITIVE_INFINITY });
    const { result } = renderHook(useGetPDPPromos, { initialProps: promoted, wrapper: QueryProvider });
    await waitFor(() => expect(result.current).toEqual({ promosList: [], hasReceivedPromos: true }));
  });
});
