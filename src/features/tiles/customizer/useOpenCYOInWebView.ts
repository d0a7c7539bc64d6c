import { useMemo } from 'react';
import { isCustomizable } from '@/commerce/products/isCustomizable';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { Destination } from '@/foundation/destinations/destination';
import { toWebView } from '@/foundation/destinations/web';
import { tellUnavailable } from '@/foundation/toast/tellUnavailable';
import { isIos } from '@/foundation/utils/os';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { useAppStore } from '@/state/hooks';
import {
  type Design,
  designerPageScript,
  getPartnerListenerScript,
  getPartnerOrigin,
  getProductWebViewUrl,
} from './designerPage';
import { onAddCartWebView } from './onAddCartWebView';

interface Opening extends Design {
  /** The line of the bag whose design is opened again, to be changed. */
  editedItemId?: string;
  /** Left when the page has loaded. */
  dynatraceAction?: DynatraceAction;
}

/** The storefront's designer. Whoever opens a product whose record is at hand asks here first. */
export function useOpenCYOInWebView() {
  const navigator = useNavigator();
  const store = useAppStore();

  return useMemo(() => {
    function toDesign({ editedItemId, dynatraceAction, ...design }: Opening): Destination {
      const uri = getProductWebViewUrl(design);
      const partnerListener = getPartnerListenerScript();
      return toWebView({
        uri,
        title: design.title,
        dynatraceAction,
        injectedJavaScript: isIos ? designerPageScript + partnerListener : designerPageScript,
        injectedJavaScriptBeforeContentLoad: isIos ? '' : partnerListener,
        onMessage: onAddCartWebView({ uri, editedItemId, navigator, store }),
      });
    }

    /** Nothing for a product that is bought as it is, or whose designer this build lacks. */
    const toDesigner = (product: NormalizedProduct, dynatraceAction?: DynatraceAction) =>
      isCustomizable(product) && (!product.isUnMadeProduct || getPartnerOrigin())
        ? toDesign({ id: product.id, title: product.title, dynatraceAction })
        : undefined;

    return {
      toDesigner,
      /** Tells whether the product has to be designed. Any other is left to the caller. */
      openDesigner(product: NormalizedProduct): boolean {
        const designer = toDesigner(product);
        if (designer) void navigator.push(...designer);
        else if (isCustomizable(product)) tellUnavailable('designer');
        return isCustomizable(product);
      },
      openCYO(opening: Opening): void {
        if (opening.designId && !getPartnerOrigin()) tellUnavailable('designer');
        else void navigator.push(...toDesign(opening));
      },
    };
  }, [navigator, store]);
}
