/** Android's push service. */
export interface FirebaseMessaging {
  getToken(): Promise<string>;
}
