/*
 * Describes the part of the AppsFlyer SDK that the app calls, for the linked and the unlinked
 * implementation alike. Requests answer through a pair of callbacks, of which one is called, and
 * not through promises. Settings return nothing, so a caller cannot learn whether they were taken.
 */
import type { AppsFlyerConfig } from '@/environments/types';

export type AppsFlyerValues = Record<string, string | number | undefined>;

type OnSuccess<Result = void> = (result: Result) => void;
type OnFailure = (error: unknown) => void;

/**
 * `data` and each of its fields may be missing, so a listener has to check them even when the
 * status is `FOUND`.
 */
interface DeepLinkResult {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  data?: { deep_link_value?: string; deep_link_sub1?: string; deeplinkedProductId?: string };
}

interface InviteLinkRequest {
  channel: string;
  campaign: string;
  customerID: string;
  /**
   * These become the query of the invite link, under the same names that a deep link's `data` has.
   */
  userParams: { deep_link_value: string; deeplinkedProductId: string };
}

export interface AppsFlyerSdk {
  /** Whether the SDK is linked into this build. */
  isAvailable: boolean;
  initSdk(config: AppsFlyerConfig['config'], onSuccess: OnSuccess, onFailure: OnFailure): void;
  logEvent(name: string, values: AppsFlyerValues, onSuccess: OnSuccess, onFailure: OnFailure): void;
  /** An empty id names nobody. */
  setCustomerUserId(userId: string): void;
  setAdditionalData(data: AppsFlyerValues): void;
  setPartnerData(partnerId: string, data: AppsFlyerValues): void;
  setOneLinkCustomDomains(domains: string[], onSuccess: OnSuccess, onFailure: OnFailure): void;
  updateServerUninstallToken(token: string): void;
  setAppInviteOneLinkID(templateId: string): void;
  generateInviteLink(request: InviteLinkRequest, onSuccess: OnSuccess<string>, onFailure: OnFailure): void;
  /** To be called before `initSdk`. Gives the function that ends the subscription. */
  onDeepLink(listener: (result: DeepLinkResult) => void): () => void;
}
