const MAX_HOLD_MS = 5000;

/** Spaces out the shop API's token calls: each holds the next back until it has succeeded, or for five seconds. */
export class AuthGate {
  private loggingInOrRequestingToken?: Promise<void>;
  private resolvePromise?: () => void;

  async enter(): Promise<void> {
    await this.loggingInOrRequestingToken;
    this.loggingInOrRequestingToken = new Promise((resolve) => {
      const timer = setTimeout(resolve, MAX_HOLD_MS);
      this.resolvePromise = () => {
        clearTimeout(timer);
        resolve();
      };
    });
  }

  open(): void {
    this.resolvePromise?.();
  }
}
