import { env } from '@/framework/env/env';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { recordFailure } from '@/platform/failures/recordFailure';
import { ContentManagementSystemProvider } from './ContentManagementSystemProvider';
import {
  targetInstancesByCity,
  targetInstancesByCountry,
  targetInstancesByDate,
  targetInstancesByPostalCode,
  targetInstancesByRegion,
  targetInstancesByState,
  targetInstancesByTimeOfDay,
  targetInstancesByTimeZone,
} from './targeting';
import {
  type CmsContentDocument,
  type CmsContentOptions,
  type CmsInstance,
  type CmsSlot,
  type CmsTarget,
  ContentManagementSystemEnvironment,
} from './types';

const TARGET_FILTERS = [
  targetInstancesByCity,
  targetInstancesByCountry,
  targetInstancesByPostalCode,
  targetInstancesByRegion,
  targetInstancesByState,
  targetInstancesByTimeOfDay,
  targetInstancesByTimeZone,
];

export class CoreContentManagementSystemProvider extends ContentManagementSystemProvider {
  readonly productionBaseEndpoint = env.app.cms.productionURL;
  readonly developmentBaseEndpoint = env.app.cms.developmentURL;

  private readonly network = new QVNetwork({
    baseURL:
      this.environment === ContentManagementSystemEnvironment.PROD
        ? this.productionBaseEndpoint
        : this.developmentBaseEndpoint,
  });

  /** Holds the request itself, so that callers who come while it is under way share it. */
  private readonly cache = new Map<string, Promise<{ data: CmsContentDocument }>>();

  async contentForSlot(group: string, slot: string, identifier?: string, options?: CmsContentOptions) {
    const { data } = await this.pullContent();
    const stored = data[group]?.[slot];
    if (!stored) return null;

    const content = { ...stored };
    if (stored.instantiable && identifier) {
      content.instances = Array.isArray(stored.instances) ? [] : stored.instances?.[identifier];
    }
    const instances = await this.targetInstances(this.currentInstances(content), data._Targets, options);
    return { ...content, instances };
  }

  async identifiersForSlot(group: string, slot: string) {
    try {
      const stored = (await this.contentForGroup(group))?.[slot];
      return stored?.instantiable ? Object.keys(stored.instances ?? {}) : null;
    } catch (error) {
      recordFailure(error);
      return null;
    }
  }

  async contentForGroup(group: string) {
    const { data } = await this.pullContent();
    return data[group];
  }

  /** The instances in their date window; from the first that overwrites, only its campaign's. */
  currentInstances(slot: CmsSlot): CmsInstance[] {
    const current = targetInstancesByDate(Array.isArray(slot.instances) ? slot.instances : []);
    const overwriting = current.find((instance) => instance.overwrite);
    if (!overwriting) return current;
    return current
      .slice(current.indexOf(overwriting))
      .filter(({ campaign }) => campaign === overwriting.campaign);
  }

  async targetInstances(instances: CmsInstance[], targets?: CmsTarget[], options?: CmsContentOptions) {
    if (!targets?.length) return instances;

    const location = await options?.locator.getCurrentLocation();
    return instances.filter((instance) =>
      TARGET_FILTERS.every((passes) => passes(instance, targets, location)),
    );
  }

  pullContent(): Promise<{ data: CmsContentDocument }> {
    const path = `/prod/property${encodeURIComponent(this.propertyId)}/cms/${this.environment}.json`;

    let request = this.cache.get(path);
    if (!request) {
      request = this.fetchDocument(path);
      this.cache.set(path, request);
      request.catch(() => this.cache.delete(path));
    }
    return request;
  }

  private async fetchDocument(path: string) {
    const response = await this.network.get<CmsContentDocument>(path);
    // A captive portal or a maintenance page answers 200 with HTML, which must not be kept as content.
    if (!response.data || typeof response.data !== 'object')
      throw new Error('The content document is unreadable');
    return response;
  }
}
