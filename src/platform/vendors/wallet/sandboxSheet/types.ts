import type { Unsubscribe } from '@/platform/events/createEmitter';
import type { PaymentContact, PaymentDetails } from '@/platform/vendors/wallet/types';

export type SheetPhase = 'ready' | 'updating' | 'refused' | 'processing' | 'success' | 'fail' | 'closed';

export interface SheetState {
  phase: SheetPhase;
  details: PaymentDetails;
  contact: PaymentContact;
  shippingOption?: string;
}

/** A payment request as its sheet sees it. */
export interface SheetSession {
  requestShipping: boolean;
  contacts: PaymentContact[];
  getState(): SheetState;
  subscribe(listener: () => void): Unsubscribe;
  chooseContact(contact: PaymentContact): void;
  chooseShippingOption(id: string): void;
  authorize(): void;
  cancel(): void;
}

/** Draws the sheet until its phase is "closed". */
export type PresentSheet = (session: SheetSession) => Promise<void>;
