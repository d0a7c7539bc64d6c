import { useQuery } from '@tanstack/react-query';
import type { Read } from '@/components/ReadState/ReadState';
import { DEFAULT_RETURN_DESCRIPTION_ASSET_ID } from '@/foundation/constants/commerce';
import { useAppDispatch } from '@/state/hooks';
import { fetchPDPReturnDescription } from '@/state/product/productContent';

/** A shipping-and-returns text, as HTML. It is read when nobody has read it yet. */
export function useReturnText(
  known?: string,
  assetId: string = DEFAULT_RETURN_DESCRIPTION_ASSET_ID,
): Read<string> {
  const dispatch = useAppDispatch();
  return useQuery({
    queryKey: ['returnText', assetId],
    queryFn: async () => (await fetchPDPReturnDescription(dispatch, assetId)).c_body ?? '',
    initialData: known,
  });
}
