import { getSelectedProductLifestyleImage } from '@/commerce/products/getSelectedProductLifestyleImage';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { logError } from '@/foundation/errors/logError';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { path } from '@/foundation/utils/path';
import { env } from '@/framework/env/env';
import { share } from '@/platform/share/share';
import type { ShareContent } from '@/platform/share/types';
import { appsFlyer } from '@/platform/vendors/appsFlyer/appsFlyer';

interface ShareRequest {
  isPDP?: boolean;
  product?: NormalizedProduct;
  variant?: ProductVariant;
  /** The route to share when it is not a product's. */
  path?: string;
  customerID?: string;
  /** Called when the share sheet has closed, whatever came of it. */
  onCloseModal?: () => void;
  /** Whether the shopper has moved on before there was a link to share. */
  hasMovedOn: () => boolean;
}

const getShareOptions = (product: NormalizedProduct | undefined, url: string): ShareContent => ({
  url,
  title: product?.title,
  subject: product?.title,
  preview: {
    placeholder: `${env.app.urlScheme}://`,
    icon: assetsImages.qmIcon,
    image: (product && getSelectedProductLifestyleImage(product)) || undefined,
  },
});

/** The product's path inside a shared link. */
function getSelectedProductDeeplinkValue(product?: NormalizedProduct, variant?: ProductVariant): string {
  if (!product) return '';
  const category = product.c_CategoryCode ? path`${product.c_CategoryCode}/` : '';
  const slug = product.title.toLowerCase().replace(/\s/g, '-');
  return category + path`${slug}/${variant?.id ?? product.id}.html`;
}

/**
 * Makes an attribution link to a product or a story and opens the share sheet with it. A build without the
 * attribution SDK shares the plain link to the web shop.
 */
export function handleShare({
  isPDP,
  product,
  variant,
  path = '',
  customerID = '',
  onCloseModal,
  hasMovedOn,
}: ShareRequest): void {
  const linkedPath = isPDP && product ? getSelectedProductDeeplinkValue(product, variant) : path;
  const close = () => onCloseModal?.();
  const openShareSheet = (link: string) => share(getShareOptions(product, link)).then(close, close);

  const { onelinkTemplateId } = env.app.appsflyer ?? {};
  if (!appsFlyer.isAvailable || !onelinkTemplateId)
    return void openShareSheet(`${env.app.siteName}/${linkedPath}`);

  appsFlyer.setAppInviteOneLinkID(onelinkTemplateId);
  appsFlyer.generateInviteLink(
    {
      channel: 'mobile_share',
      campaign: 'myCampaign',
      customerID,
      userParams: {
        deep_link_value: linkedPath,
        deeplinkedProductId: variant?.id ?? '',
      },
    },
    (link) => (hasMovedOn() ? close() : void openShareSheet(link)),
    logError,
  );
}
