import { useMemo } from 'react';
import type { NormalizedProduct } from '@/commerce/records/product';
import { toWebView } from '@/foundation/destinations/web';
import { isIos } from '@/foundation/utils/os';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { useAppDispatch } from '@/state/hooks';
import {
  type Design,
  designerPageScript,
  getPartnerListenerScript,
  getProductWebViewUrl,
} from './designerPage';
import { onAddCartWebView } from './onAddCartWebView';

interface Opening extends Design {
  /** The product's first variant, which is added when the designed one cannot be. */
  variantId?: string;
  /** Left when the page has loaded. */
  dynatraceAction?: DynatraceAction;
}

/** Opens the storefront's designer for a customise-your-own product. */
export function useOpenCYOInWebView() {
  const navigator = useNavigator();
  const dispatch = useAppDispatch();

  return useMemo(() => {
    function openCYO({ variantId, dynatraceAction, ...design }: Opening): void {
      const uri = getProductWebViewUrl(design);
      const partnerListener = getPartnerListenerScript();
      void navigator.push(
        ...toWebView({
          uri,
          title: design.title,
          dynatraceAction,
          injectedJavaScript: isIos ? designerPageScript + partnerListener : designerPageScript,
          injectedJavaScriptBeforeContentLoad: isIos ? '' : partnerListener,
          onMessage: onAddCartWebView({ uri, variantId, navigator, dispatch }),
        }),
      );
    }

    const openCustomizer = ({ id, title, variants }: NormalizedProduct, dynatraceAction?: DynatraceAction) =>
      openCYO({ id, title, variantId: variants[0]?.id, dynatraceAction });

    return { openCYO, openCustomizer };
  }, [navigator, dispatch]);
}
