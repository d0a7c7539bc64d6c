/** The kit's placeholder: it never offers Apple Pay. The app's checkout has a wallet of its own. */
export class ApplePay {
  constructor(readonly merchantIdentifier: string) {}

  isEnabled(): boolean {
    return false;
  }

  canCallSetup(): boolean {
    return false;
  }

  hasActiveCard(): Promise<boolean> {
    return Promise.reject(new Error('hasActiveCard Not Implemented'));
  }

  setupApplePay(): Promise<boolean> {
    return Promise.reject(new Error('setupApplePay Not Implemented'));
  }
}
