export type AuthResult = { type: 'success'; url: string } | { type: 'cancel' };

export interface InAppBrowser {
  /** Shows a page in the system's browser sheet. */
  open(url: string): Promise<void>;
  /** Shows a sign-in page until it leads to `redirectUrl`. Rejects while another one is open. */
  openAuth(
    url: string,
    redirectUrl: string,
    options?: { ephemeralWebSession?: boolean },
  ): Promise<AuthResult>;
  /** Cancels the sign-in page that is open, if any. */
  closeAuth(): void;
}
