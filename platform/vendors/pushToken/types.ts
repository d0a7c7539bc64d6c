export interface PushTokenSource {
  /** The token under which the system's push service knows this install. */
  getToken(): Promise<string>;
}
