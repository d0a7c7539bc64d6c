import { isObject } from '@/foundation/utils/emptiness';
import { env } from '@/framework/env/env';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { type CmsContentDocument, type CmsProviderConfig, ContentManagementSystemEnvironment } from './types';

/** Reads the content document of one property, once. */
export class CoreContentManagementSystemProvider {
  readonly propertyId: string;
  readonly environment: ContentManagementSystemEnvironment;
  /** The request itself, so that callers who come while it is under way share it. */
  private content?: Promise<{ data: CmsContentDocument }>;

  constructor({ propertyId, environment }: CmsProviderConfig) {
    this.propertyId = propertyId;
    this.environment = environment;
  }

  async contentForGroup(group: string) {
    const { data } = await this.pullContent();
    return data[group];
  }

  pullContent(): Promise<{ data: CmsContentDocument }> {
    this.content ??= this.fetchContent().catch((error) => {
      this.content = undefined;
      throw error;
    });
    return this.content;
  }

  private async fetchContent() {
    const { productionURL, developmentURL } = env.app.cms;
    const isLive = this.environment === ContentManagementSystemEnvironment.PROD;
    const baseURL = isLive ? productionURL : developmentURL;
    if (!baseURL) return { data: {} };
    const response = await new QVNetwork({ baseURL }).get<CmsContentDocument>(
      `/prod/property${encodeURIComponent(this.propertyId)}/cms/${this.environment}.json`,
    );
    // Content lies in groups. What a gateway answers in its place does not, and must not be kept.
    const members = isObject(response.data) ? Object.values(response.data) : [response.data];
    if (members.length > 0 && !members.some((member) => isObject(member) && !Array.isArray(member)))
      throw new Error('The content document is unreadable');
    return response;
  }
}
