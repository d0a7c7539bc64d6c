/*
 * Builds the address of the review form for one product and opens it in a web view with the form
 * script injected. The callbacks then decide when the form closes: on a submission message, on a
 * load error, or on a request that leads to the storefront. The hook gives undefined when the
 * feature is off or no display address is configured, so a caller must check before it offers the
 * form.
 */
import { toWebView } from '@/foundation/destinations/web';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { parseJson } from '@/foundation/utils/parseJson';
import { getUrlsParams } from '@/foundation/utils/url';
import { env } from '@/framework/env/env';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { WebViewMessage } from '@/platform/webView/types';
import { reviewFormScript } from './reviewFormScript';

function isSubmission({ data }: WebViewMessage): boolean {
  // The script stringifies what the page posted, so a posted string parses back to a string. A
  // posted object parses to an object and does not count, whatever it holds.
  const message = parseJson(data);
  return typeof message === 'string' && message.includes('returnSubmissionResponse');
}

/** Gives the opener of the reviews service's own form, which closes once the review is sent, where there is one. */
export function useWriteReview(): ((bvproductId: string) => void) | undefined {
  const navigator = useNavigator();
  // The empty object keeps the destructuring from throwing for an app without this configuration;
  // displayUrl is then undefined and the next line ends the hook.
  const { client_id, site_name, displayUrl } = env.app.dataSource.bazaarvoice ?? {};
  if (!featureEnabled(Features.REVIEWS) || !displayUrl) return undefined;

  return (bvproductId) => {
    const query = getUrlsParams({ bvaction: 'rr_submit_review', bvproductId, bvpreventClose: 'true' });
    void navigator.open(
      ...toWebView({
        uri: `${displayUrl}/static/${client_id}/${site_name}/en_US/container.htm?${query}`,
        title: string(keys.order.leaveReview),
        injectedJavaScript: reviewFormScript,
        onMessage(message, form) {
          if (isSubmission(message)) form.close();
        },
        onError({ description }, form) {
          form.close();
          reportFailure(new Error(`The review form was not loaded: ${description}`));
        },
        onLoadWithRequest({ url }, form) {
          // Addresses under displayUrl are exempt because the form's own address may contain the
          // site name too.
          const isStorefront = url.includes(env.app.siteName) && !url.startsWith(`${displayUrl}/`);
          if (isStorefront) form.close();
          return !isStorefront;
        },
      }),
    );
  };
}
