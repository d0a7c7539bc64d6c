import { text } from '@/commerce/normalizers/edited';
import { recordsOf } from '@/features/engagement/renderer/Block';
import { useSuccesses } from '@/features/engagement/useSuccesses';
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

/** The block's products in its order, but for those that could not be had. Nothing while they load. */
export function useBlockProducts(block: ProductSource): ProductTile[] | undefined {
  const { items, baseUrl, imageFormat = 'Regular_Mobile', deepLinkUrl } = block;

  async function fetchProduct(productId: string): Promise<ProductTile> {
    const client = new QVNetwork({ baseURL: baseUrl, timeout: TIMEOUT_MS });
    const { data } = await client.get<ProductAnswer>(encodeURIComponent(productId));
    return {
      productId,
      // Android takes no number for what it reads out.
      name: text(data.name, `The name of the product ${productId}`),
      price: data.price?.formattedValue,
      imageUrl: data.galleryImageList.galleryImage?.find(({ format }) => format === imageFormat)?.url,
      link: deepLinkUrl && deepLinkUrl + productId,
    };
  }

  return useSuccesses(
    recordsOf(items).map(({ productId = '' }) => ({
      queryKey: ['blockProduct', baseUrl, productId, imageFormat, deepLinkUrl],
      queryFn: () => fetchProduct(productId),
    })),
  );
}
