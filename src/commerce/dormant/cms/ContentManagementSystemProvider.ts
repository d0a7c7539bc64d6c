/*
 * Sets what a content provider has to answer and keeps the property and environment it was
 * configured with. Callers must be ready for null from the two slot methods and for undefined from
 * the group method.
 */
import type { CmsGroup, CmsProviderConfig, ContentManagementSystemEnvironment } from '@/commerce/cms/types';
import type { CmsContentOptions, CmsFilteredSlot } from './types';

export abstract class ContentManagementSystemProvider {
  readonly propertyId: string;
  readonly environment: ContentManagementSystemEnvironment;

  constructor({ propertyId, environment }: CmsProviderConfig) {
    this.propertyId = propertyId;
    this.environment = environment;
  }

  abstract contentForSlot(
    group: string,
    slot: string,
    identifier?: string,
    options?: CmsContentOptions,
  ): Promise<CmsFilteredSlot | null>;

  abstract identifiersForSlot(group: string, slot: string): Promise<string[] | null>;

  abstract contentForGroup(group: string): Promise<CmsGroup | undefined>;
}
