import { ContentManagementSystemLocator } from './ContentManagementSystemLocator';
import type { ContentManagementSystemProvider } from './ContentManagementSystemProvider';

export class ContentManagementSystem {
  readonly locator = new ContentManagementSystemLocator();

  constructor(readonly provider: ContentManagementSystemProvider) {}

  set shouldPromptForGelolocationPermission(value: boolean) {
    this.locator.shouldPromptForGelolocationPermission = value;
  }

  set shouldFallbackToGeoIP(value: boolean) {
    this.locator.shouldFallbackToGeoIP = value;
  }

  /** The slot with the instances that are current and aimed at this device. */
  contentForSlot(group: string, slot: string, identifier?: string) {
    return this.provider.contentForSlot(group, slot, identifier, { locator: this.locator });
  }

  /** The group as stored: no date, campaign or target rule applies. */
  contentForGroup(group: string) {
    return this.provider.contentForGroup(group);
  }

  identifiersForSlot(group: string, slot: string) {
    return this.provider.identifiersForSlot(group, slot);
  }

  /** A hook for subclasses that trace reads; silent here. */
  log(_group: unknown, _slot: unknown, _content: unknown) {}
}
