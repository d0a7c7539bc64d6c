import type { Modals } from '@/framework/modals/useModals';

/** Shows PayPal's page, and tells whether the shopper approved the payment there. */
export async function askForPayPalApproval(modals: Modals, checkoutURL: string): Promise<boolean> {
  const page = import('./PayPalWebViewModal').then((code) => code.PayPalWebViewModal);
  const result = await modals.showModal(page, { checkoutURL });
  return result !== undefined && !result.payPalOrderCanceled;
}
