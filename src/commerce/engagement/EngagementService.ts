/*
 * Talks to the engagement API about the device's profile, its inbox, the order and refinements of
 * messages, and the tabs. getProfile has to succeed before getInboxMessages, which puts the
 * profile id in its address. The instance keeps the profile id and the last tabs; device storage
 * keeps the profile id and the time of the last inbox fetch, so these outlive the instance.
 * getProfile and getTabsAndCategories record a failure and still resolve, while the other public
 * methods reject.
 */
import { type EditedReader, listOf, readRecord, record, text } from '@/commerce/normalizers/edited';
import type { FeedRefinement, Tab } from '@/commerce/records/engagement';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { path } from '@/foundation/utils/path';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { device, os } from '@/platform/device/device';
import { recordFailure } from '@/platform/failures/recordFailure';
import { type EngagementInboxRecord, readRecords, sortRecords } from './inboxRecords';
import { fixedTabs, toTabs } from './tabs';
import type {
  EngagementAppSettings,
  EngagementPage,
  EngagementProfileRequest,
  MessageDocument,
} from './wire';

/**
 * The id is required, as it also stands in for a title that cannot be read.
 */
const refinement: EditedReader<FeedRefinement> = (value, name) => {
  const filter = record(value, name);
  const id = filter?.read('id', text);
  return filter && id ? { id, title: filter.read('title', text) ?? id } : undefined;
};

const LAST_FETCH_KEY = 'LAST_ENGAGEMENT_FETCH';
const TIMEOUT_MS = 30_000;

interface EngagementServiceConfig {
  appId: string;
  apiKey: string;
  token: string;
  baseURL: string;
}

/**
 * The country is the region part of the locale: "en-US" gives "US", and a plain "en" gives an
 * empty string. deviceInfo is a JSON string inside the request, not a nested object.
 */
async function describeDevice(): Promise<EngagementProfileRequest> {
  const { locale, timeZone } = Intl.DateTimeFormat().resolvedOptions();
  return {
    locale,
    country: /-([A-Z]{2})\b/.exec(locale)?.[1] ?? '',
    timezone: timeZone,
    deviceIdentifier: await device.getUniqueId(),
    deviceInfo: JSON.stringify({
      model: device.model,
      appName: device.bundleId,
      appVersion: `${device.appVersion}.${device.buildNumber}`,
      osName: os === 'ios' ? 'iOS' : 'Android',
      osVersion: device.osVersion,
    }),
  };
}

/** The client of the engagement API, which holds the app's editorial content. */
export class EngagementService {
  protected readonly appId: string;
  private readonly profileKey: string;
  protected readonly client: QVNetwork;
  protected profileId?: string;
  /** Until the pages have been had once, the brand's tabs without their carousels. */
  private tabs: Tab[] = fixedTabs;

  constructor({ appId, apiKey, token, baseURL }: EngagementServiceConfig) {
    this.appId = appId;
    // The environment and the app are part of the key, so a profile made on one environment is not
    // taken up on the other. An address without "uat" counts as PROD.
    this.profileKey = `ENGAGEMENT_PROFILE_ID_${baseURL.includes('uat') ? 'UAT' : 'PROD'}_${appId}`;
    this.client = new QVNetwork({
      baseURL,
      timeout: TIMEOUT_MS,
      headers: { apikey: apiKey, 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    });
  }

  /** A device keeps its first profile, whoever signs in later. Nothing when there is none to be had. */
  async getProfile(accountId?: string, force = false): Promise<string | undefined> {
    try {
      // Memory is tried first, then storage, then the API. With force both kept ids are skipped,
      // and the new profile replaces them. accountId matters only when a profile is created.
      const known = force ? undefined : (this.profileId ?? (await getStorageValue(this.profileKey)));
      this.profileId = known ?? (await this.createProfile(accountId));
      return this.profileId;
    } catch (error) {
      recordFailure(error);
      return undefined;
    }
  }

  async getInboxMessages(body: { attributes: string }): Promise<EngagementInboxRecord[]> {
    const address = path`/App/${this.appId}/fetchInbox/${this.requireProfile()}`;
    // Has to be read before the new time is stored below. Without a stored time this is NaN, and a
    // comparison with NaN is false, so a device's first fetch marks nothing as new.
    const lastFetch = Number(await getStorageValue(LAST_FETCH_KEY));
    const records = readRecords(
      (await this.client.post<MessageDocument[]>(address, JSON.stringify(body))).data,
    );
    // Stored only once the answer has been read. After a failed fetch the old time stands, and the
    // messages missed then still count as new.
    await setStorageValue(LAST_FETCH_KEY, Date.now());
    return records.map((record) => ({ ...record, isNew: record.published.getTime() > lastFetch }));
  }

  /** Asks for the order while the records are still loading. */
  async sortInbox(loading: Promise<EngagementInboxRecord[]>): Promise<EngagementInboxRecord[]> {
    const [records, { sort }] = await Promise.all([loading, this.getAppSettings()]);
    // Settings without a readable sort leave the records in the order in which they came.
    return sort ? sortRecords(records, sort) : records;
  }

  async getRefinements(): Promise<FeedRefinement[]> {
    const { refinements, sort } = await this.getAppSettings();
    // Else a gateway's own answer would have the shopper's choice dropped, as no longer offered.
    if (!refinements && !sort) throw new Error('The settings are unreadable');
    // A sort without refinements shows that the settings did arrive, so here an empty list means
    // that none are offered.
    return refinements ?? [];
  }

  /** Gives the tabs of the last time when the pages cannot be had. */
  async getTabsAndCategories(): Promise<Tab[]> {
    const filter = JSON.stringify({
      order: 'status',
      where: { and: [{ appId: this.appId }, { deleted: 0 }, { tokenId: 1 }] },
    });
    try {
      const { data } = await this.client.get<EngagementPage[]>(
        path`/AppRead/${this.appId}/pages?filter=${filter}`,
      );
      // Assigned only after the request and the conversion have both succeeded, so a failure in
      // either leaves the previous tabs in place.
      this.tabs = toTabs(data);
    } catch (error) {
      recordFailure(error);
    }
    return this.tabs;
  }

  private async createProfile(accountId?: string): Promise<string> {
    const request = { ...(await describeDevice()), accountId };
    const { data } = await this.client.post<{ id: string }>(path`/App/${this.appId}/getProfile`, request);
    // Later instances find the id under this key and need no request.
    await setStorageValue(this.profileKey, data.id);
    return data.id;
  }

  /**
   * Asks the API on each call and keeps nothing, so sorting the inbox and reading the refinements
   * cost one request each.
   */
  private async getAppSettings(): Promise<EngagementAppSettings> {
    const { data } = await this.client.get(path`/App/${this.appId}/getAppSettings`);
    const settings = readRecord(data, 'The engagement settings');
    return {
      sort: settings.read('sort', listOf(text)),
      refinements: settings.read('refinements', listOf(refinement)),
    };
  }

  /**
   * Looks at the field alone. An id that is merely in storage does not count until getProfile has
   * loaded it.
   */
  protected requireProfile(): string {
    if (!this.profileId) throw new Error('Profile not loaded.');
    return this.profileId;
  }
}
