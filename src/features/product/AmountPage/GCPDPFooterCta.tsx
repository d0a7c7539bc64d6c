import { PDPFooterCta, type PDPFooterCtaProps } from '@/features/product/ProductPage/footer/PDPFooterCta';
import { useWishlistPLPIcon } from '@/features/tiles/ProductTile/useWishlistPLPIcon';
import { TRADITIONAL_GIFT_CARD_ID, VIRTUAL_GIFT_CARD_ID } from '@/foundation/constants/commerce';
import type { GiftCartEnum } from './amountRules';

const PRODUCT_IDS = { virtual: VIRTUAL_GIFT_CARD_ID, traditional: TRADITIONAL_GIFT_CARD_ID };

interface Props extends Pick<PDPFooterCtaProps, 'isAddingToCart' | 'onClickCta'> {
  selectedCardType: GiftCartEnum;
  selectedPrice?: string;
}

/** The product page's footer, with a heart that saves the open tab's card at the chosen amount. */
export function GCPDPFooterCta({ selectedCardType, selectedPrice, ...button }: Props) {
  const heart = useWishlistPLPIcon(PRODUCT_IDS[selectedCardType], { customPrice: selectedPrice });
  return <PDPFooterCta {...button} {...heart} />;
}
