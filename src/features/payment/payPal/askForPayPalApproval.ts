import type { Modals } from '@/framework/modals/useModals';

/** Shows PayPal's page, and tells whether the shopper approved the payment there. */
export async function askForPayPalApproval(modals: Modals, checkoutURL: string): Promise<boolean> {
  const { PayPalWebViewModal } = await import('./PayPalWebViewModal');
  const result = await modals.showModal(PayPalWebViewModal, { checkoutURL });
  return result !== undefined && !result.payPalOrderCanceled;
}
