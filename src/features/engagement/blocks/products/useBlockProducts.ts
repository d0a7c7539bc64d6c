import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { recordsOf } from '@/features/engagement/renderer/Block';
import { successesOf } from '@/foundation/requests/successesOf';
import { QVNetwork } from '@/framework/network/QVNetwork';

const TIMEOUT_MS = 20_000;

/** These blocks name their products by id, and the service that knows them. */
export interface ProductSource {
  items?: { productId?: string }[];
  baseUrl?: string;
  imageFormat?: string;
  /** With a product's id after it, the link that its tile opens. */
  deepLinkUrl?: string;
}

interface ProductAnswer {
  name?: string;
  price?: { formattedValue?: string };
  galleryImageList: { galleryImage?: { format?: string; url?: string }[] };
}

export interface ProductTile {
  productId: string;
  name?: string;
  price?: string;
  imageUrl?: string;
  link?: string;
}

async function fetchProducts({ items, baseUrl, imageFormat = 'Regular_Mobile', deepLinkUrl }: ProductSource) {
  const client = new QVNetwork({ baseURL: baseUrl, timeout: TIMEOUT_MS });

  const fetchProduct = async ({ productId = '' }): Promise<ProductTile> => {
    const { data } = await client.get<ProductAnswer>(encodeURIComponent(productId));
    return {
      productId,
      name: data.name,
      price: data.price?.formattedValue,
      imageUrl: data.galleryImageList.galleryImage?.find(({ format }) => format === imageFormat)?.url,
      link: deepLinkUrl && deepLinkUrl + productId,
    };
  };

  return successesOf(recordsOf(items).map(fetchProduct));
}

/** Nothing while they load; then those that could be had, in the block's order. They are fetched once. */
export function useBlockProducts(block: ProductSource): ProductTile[] | undefined {
  const [source] = useState(block);
  return useQuery({ queryKey: ['block-products', source], queryFn: () => fetchProducts(source) }).data;
}
