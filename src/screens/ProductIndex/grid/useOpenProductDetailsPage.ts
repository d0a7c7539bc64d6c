import { useCallback } from 'react';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { OpenProductDetailsPage } from '@/src/components/ProductTile/types';

export function useOpenProductDetailsPage(): OpenProductDetailsPage {
  const navigator = useNavigator();
  return useCallback((product) => () => void navigator.open(`/product/${product.id}`), [navigator]);
}
