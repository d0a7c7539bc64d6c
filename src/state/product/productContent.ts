import type { Dispatch } from 'redux';
import { withPlainFailure } from '@/commerce/client/errors';
import { fetchProductAssetContent } from '@/commerce/client/fetchProductAssetContent';
import { commerceDataSource } from '@/commerce/dataSource';
import { productActions } from './productActions';

/** Loads the site's switches and settings for the app. */
export async function fetchProductContent(dispatch: Dispatch): Promise<void> {
  dispatch({ type: productActions.getContent, value: await withPlainFailure(fetchProductAssetContent) });
}

/** Loads one shipping-and-returns text. */
export async function fetchPDPReturnDescription(dispatch: Dispatch, assetId: string): Promise<void> {
  const value = await withPlainFailure(() => commerceDataSource.fetchPDPReturnDescription(assetId));
  dispatch({ type: productActions.getReturnDescription, value });
}
