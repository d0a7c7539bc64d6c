import type { OrderDetail } from '@/commerce/records/orderHistory';
import { toWebView, type WebViewRouteData } from '@/foundation/destinations/web';
import { keys, string } from '@/foundation/i18n/i18n';
import { getBasicAuthCredential } from '@/foundation/requests/getBasicAuthCredential';
import { isIos } from '@/foundation/utils/os';
import { env } from '@/framework/env/env';
import type { Navigator } from '@/framework/navigator/types';

interface ReturnSearch {
  orderNumber: string;
  postalCode: string;
}

const SUBMIT_DELAY_MS = 500;

/** Fills and sends the page's search form. One that shows an error is left to the member. */
const formScript = ({ orderNumber, postalCode }: ReturnSearch) => `(function () {
  var form = document.getElementById('dwfrm_orderreturn');
  if (!form || form.querySelector('.error-form')) return;
  function fill(id, value) {
    var field = document.getElementById(id);
    if (field) field.setAttribute('value', value);
    return Boolean(field) && value.trim() !== '';
  }
  var hasNumber = fill('dwfrm_orderreturn_orderNumber', ${JSON.stringify(orderNumber)});
  var hasPostalCode = fill('dwfrm_orderreturn_billPostal', ${JSON.stringify(postalCode)});
  if (!hasNumber || !hasPostalCode) return;
  setTimeout(function () {
    var search = form.querySelector('button[name="dwfrm_orderreturn_searchitems"]');
    if (search) search.click();
  }, ${SUBMIT_DELAY_MS});
})();`;

/** Android's web view sends no headers with a POST, so there the order goes through the page's form. */
function throughForm(search: ReturnSearch): WebViewRouteData {
  const { envName, siteName, devSiteName } = env.app;
  const isDevelopment = envName.includes('dev');
  return {
    uri: `${isDevelopment ? devSiteName : siteName}/returns`,
    basicAuthCredential: isDevelopment ? getBasicAuthCredential() : undefined,
    androidExchangeOrderView: true,
    storefrontScript: () => formScript(search),
  };
}

const throughController = ({ orderNumber, postalCode }: ReturnSearch): WebViewRouteData => ({
  uri: `${env.app.dataSource.apiConfig.orderUrl}/default/Returns-UpdateFromApp`,
  method: 'POST',
  headers: {
    'Content-Type': 'application/x-www-form-urlencoded',
    'x-order-no': orderNumber,
    'x-billing-postal-code': postalCode,
  },
});

/** What the storefront finds an order by. Nothing when the order lacks either. */
export function getReturnSearch(order?: OrderDetail): ReturnSearch | undefined {
  const postalCode = order?.billingAddress?.postalCode;
  return order?.id && postalCode ? { orderNumber: order.id, postalCode } : undefined;
}

/** Opens the storefront's exchange and return page on an order. */
export const handleExchangeReturnOrder = (navigator: Pick<Navigator, 'open'>, search: ReturnSearch) =>
  navigator.open(
    ...toWebView({
      ...(isIos ? throughController(search) : throughForm(search)),
      title: string(keys.account.accountOrders.returnOrder),
      startInLoadingState: true,
    }),
  );
