import { commerceDataSource } from '@/commerce/dataSource';
import { toProduct } from '@/foundation/destinations/product';
import { useNavigator } from '@/framework/navigator/useNavigator';

async function findProduct(variantId: string) {
  const hasLeft = (await commerceDataSource.checkProduct(variantId)) === false;
  return hasLeft ? undefined : toProduct(variantId);
}

/** Opens the page of a variant that was ordered, unless it has left the catalogue since. */
export function useOpenOrderedProduct(): (variantId: string | undefined) => void {
  const navigator = useNavigator();
  return (variantId) => {
    if (variantId) void navigator.openWhenReady(findProduct(variantId));
  };
}
