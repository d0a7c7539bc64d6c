import { useMemo } from 'react';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { Destination } from '@/foundation/destinations/destination';
import { toWebView } from '@/foundation/destinations/web';
import { isIos } from '@/foundation/utils/os';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { useAppStore } from '@/state/hooks';
import {
  type Design,
  designerPageScript,
  getPartnerListenerScript,
  getProductWebViewUrl,
} from './designerPage';
import { onAddCartWebView } from './onAddCartWebView';

interface Opening extends Design {
  /** The line of the bag whose design is opened again, to be changed. */
  editedItemId?: string;
  /** Left when the page has loaded. */
  dynatraceAction?: DynatraceAction;
}

/** Opens the storefront's designer for a customise-your-own product. */
export function useOpenCYOInWebView() {
  const navigator = useNavigator();
  const store = useAppStore();

  return useMemo(() => {
    function toDesigner({ editedItemId, dynatraceAction, ...design }: Opening): Destination {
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

    const toCustomizer = ({ id, title }: NormalizedProduct, dynatraceAction?: DynatraceAction) =>
      toDesigner({ id, title, dynatraceAction });

    return {
      toCustomizer,
      openCYO: (opening: Opening) => void navigator.push(...toDesigner(opening)),
      openCustomizer: (...product: Parameters<typeof toCustomizer>) =>
        void navigator.push(...toCustomizer(...product)),
    };
  }, [navigator, store]);
}
