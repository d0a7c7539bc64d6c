import { commerceDataSource } from '@/commerce/dataSource';
import { toProduct } from '@/foundation/destinations/product';
import { logError } from '@/foundation/errors/logError';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useNavigator } from '@/framework/navigator/useNavigator';

/** Opens the page of a variant that was ordered, unless it has left the catalogue since. */
export function useOpenOrderedProduct(): (variantId: string | undefined) => void {
  const navigator = useNavigator();
  const { runAlone } = useOneAtATime();

  async function open(variantId: string) {
    if (await commerceDataSource.checkProduct(variantId)) {
      await navigator.open(...toProduct(variantId, { preselectedVariantID: variantId }));
    }
  }

  return (variantId) => {
    if (variantId) runAlone(() => open(variantId)).catch(logError);
  };
}
