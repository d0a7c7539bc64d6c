export type BrazeGender = 'f' | 'm' | 'n' | 'o' | 'u';
type BrazeAttributeValue = string | boolean | string[];
type BrazeProperties = Record<string, unknown>;

export interface BrazeContentCard {
  id: string;
  title?: string;
  cardDescription?: string;
  image?: string;
  url?: string;
  clicked: boolean;
  viewed: boolean;
  /** Seconds since the epoch. */
  created: number;
  extras: Record<string, string>;
}

export interface BrazeFeatureFlag {
  id: string;
  enabled: boolean;
  properties?: Record<string, string>;
}

interface BrazePushOptions {
  alert: boolean;
  badge: boolean;
  sound: boolean;
  provisional: boolean;
}

export interface BrazeSdk {
  /** Whether the SDK is linked into this build. */
  isAvailable: boolean;
  changeUser(userId: string): void;
  /** For these four, no value clears the attribute. */
  setFirstName(firstName: string | undefined): void;
  setLastName(lastName: string | undefined): void;
  setEmail(email: string | undefined): void;
  setPhoneNumber(phoneNumber: string | undefined): void;
  setDateOfBirth(year: number, month: number, day: number): void;
  setGender(gender: BrazeGender): void;
  setEmailNotificationSubscriptionType(type: 'subscribed'): void;
  setCustomUserAttribute(name: string, value: BrazeAttributeValue): void;
  unsetCustomUserAttribute(name: string): void;

  logCustomEvent(name: string, properties?: BrazeProperties): void;
  logPurchase(
    productId: string,
    price: string,
    currencyCode: string,
    quantity: number,
    properties: BrazeProperties,
  ): void;

  /** On Android, each call also has the listeners told of an update. */
  getContentCards(): Promise<BrazeContentCard[]>;
  requestContentCardsRefresh(): void;
  logContentCardClicked(cardId: string): void;
  logContentCardDismissed(cardId: string): void;
  logContentCardImpression(cardId: string): void;
  /** Gives the function that ends the subscription. */
  onContentCardsUpdated(listener: (update: { cards?: BrazeContentCard[] }) => void): () => void;

  getFeatureFlag(flagId: string): Promise<BrazeFeatureFlag | undefined>;
  getFeatureFlagStringProperty(flagId: string, property: string): Promise<string | undefined>;
  logFeatureFlagImpression(flagId: string): void;

  requestPushPermission(options: BrazePushOptions): void;
  /** The link of the push message that opened the app. Android never has one. */
  getInitialURL(): Promise<string | undefined>;
}
