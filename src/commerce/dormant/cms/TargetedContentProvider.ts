/*
 * Narrows a stored slot to the instances that apply now and on this device. A slot read pulls the
 * content document, picks one list of instances, cuts it by date and overwriting campaign, and
 * then runs the target filters with a single location for all. Identifiers are read through the
 * group, and a failure there is recorded and becomes null, whereas a slot read passes failures on
 * to its caller.
 */
import { CoreContentManagementSystemProvider } from '@/commerce/cms/CoreContentManagementSystemProvider';
import type { CmsInstance, CmsSlot } from '@/commerce/cms/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { ContentManagementSystemProvider } from './ContentManagementSystemProvider';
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
import type { CmsContentOptions, CmsTarget, TargetedDocument } from './types';

const TARGET_FILTERS = [
  targetInstancesByCity,
  targetInstancesByCountry,
  targetInstancesByPostalCode,
  targetInstancesByRegion,
  targetInstancesByState,
  targetInstancesByTimeOfDay,
  targetInstancesByTimeZone,
];

/** Also gives single slots, with the instances that are meant for this device. This app reads whole groups. */
export class TargetedContentProvider
  extends CoreContentManagementSystemProvider
  implements ContentManagementSystemProvider
{
  async contentForSlot(group: string, slot: string, identifier?: string, options?: CmsContentOptions) {
    const { data }: { data: TargetedDocument } = await this.pullContent();
    const stored = data[group]?.[slot];
    if (!stored) return null;

    // A shallow copy, because setting the instances on the stored slot would change the pulled
    // document itself.
    const content = { ...stored };
    // An instantiable slot keeps its instances by identifier, and an array in that place has
    // nothing to look up. Without an identifier the keyed object stays, and currentInstances reads
    // it as empty.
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

  /** The instances in their date window; from the first that overwrites, only its campaign's. */
  currentInstances(slot: CmsSlot): CmsInstance[] {
    const current = targetInstancesByDate(Array.isArray(slot.instances) ? slot.instances : []);
    // With the current campaigns A, B (overwriting), A, B, the slice drops the first A and the
    // filter the second, which leaves both of B's.
    const overwriting = current.find((instance) => instance.overwrite);
    if (!overwriting) return current;
    return current
      .slice(current.indexOf(overwriting))
      .filter(({ campaign }) => campaign === overwriting.campaign);
  }

  async targetInstances(instances: CmsInstance[], targets?: CmsTarget[], options?: CmsContentOptions) {
    // Leaving early also spares the location request, which may prompt the shopper or throw.
    if (!targets?.length) return instances;

    const location = await options?.locator.getCurrentLocation();
    return instances.filter((instance) =>
      TARGET_FILTERS.every((passes) => passes(instance, targets, location)),
    );
  }
}
