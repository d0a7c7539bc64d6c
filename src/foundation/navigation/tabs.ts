import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { ComponentIdKeys } from './ComponentIdKeys';

const hasShopTab = featureEnabled(Features.SHOP_TAB);

export const TAMSEL_SHOP_TAB_ID = hasShopTab ? ComponentIdKeys.SHOP_TAB : ComponentIdKeys.INSTOCK_TAB;

/** The component ids of the brand's tabs, in order. */
export const tabs = getBrandObject<readonly ComponentIdKeys[]>({
  vevozadurodu: [
    ComponentIdKeys.FOR_YOU_TAB,
    ComponentIdKeys.SHOP_TAB,
    ComponentIdKeys.DISCOVER_TAB,
    ComponentIdKeys.STORES_TAB,
    ComponentIdKeys.QM_ACCOUNT_TAB,
  ],
  tamsel: [
    ComponentIdKeys.FEED_TAB,
    TAMSEL_SHOP_TAB_ID,
    ComponentIdKeys.CALENDAR_TAB,
    ComponentIdKeys.TAMSEL_ACCOUNT_TAB,
  ],
});

/** How long the tab indicator's slider travels, in ms. */
export const TAB_INDICATOR_ANIM_DELAY = hasShopTab ? 250 : 0;
