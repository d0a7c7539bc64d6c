export interface BuildConstants {
  /** The text "true" switches the developer menu on. */
  ShowDevMenu?: string;
  /** The API token of the update service. */
  AppCenterToken?: string;
}
