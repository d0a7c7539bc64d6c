/*
 * Loads content for the product pages and hands it to the store. The two loaders are independent
 * of each other.
 */
import type { Dispatch } from 'redux';
import { withPlainFailure } from '@/commerce/client/errors';
import { fetchProductAssetContent } from '@/commerce/client/fetchProductAssetContent';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ContentAssetDocument } from '@/commerce/wire/content';
import { recordFailure } from '@/platform/failures/recordFailure';
import { productActions } from './productActions';

/** Loads the site's switches and settings for the app. */
export async function fetchProductContent(dispatch: Dispatch): Promise<void> {
  const value = await fetchProductAssetContent();
  // A failure can come back inside the value instead of as a rejection. It is recorded, and the
  // value is dispatched all the same.
  if (value.failure) recordFailure(value.failure);
  dispatch({ type: productActions.getContent, value });
}

/** Loads one shipping-and-returns text. */
export async function fetchPDPReturnDescription(
  dispatch: Dispatch,
  assetId: string,
): Promise<ContentAssetDocument> {
  // A rejection here goes to the caller before anything is dispatched. The reducer ignores a text
  // without an id, but the caller still receives it.
  const value = await withPlainFailure(() => commerceDataSource.fetchPDPReturnDescription(assetId));
  dispatch({ type: productActions.getReturnDescription, value });
  return value;
}
