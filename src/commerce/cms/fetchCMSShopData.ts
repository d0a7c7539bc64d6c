import { env } from '@/framework/env/env';
import { CoreContentManagementSystemProvider } from './CoreContentManagementSystemProvider';
import { ContentManagementSystemEnvironment, type ShopContentInstance } from './types';

const PROPERTY_ID = '577';
const SHOP_TAB_SLOT = 'Shop-Tab-Content';
const PRODUCTION_NAMES = /prod|store|^ru_vizad$/;

export function getContentEnvironment(envName = ''): ContentManagementSystemEnvironment {
  if (envName.includes('dev')) return ContentManagementSystemEnvironment.UAT;
  return PRODUCTION_NAMES.test(envName)
    ? ContentManagementSystemEnvironment.PROD
    : ContentManagementSystemEnvironment.NONE;
}

export async function fetchCMSShopData(group: string): Promise<ShopContentInstance[]> {
  // One keeps its document for good, and the editors may have published since.
  const provider = new CoreContentManagementSystemProvider({
    propertyId: PROPERTY_ID,
    environment: getContentEnvironment(env.app.envName),
  });
  try {
    const instances = (await provider.contentForGroup(group))?.[SHOP_TAB_SLOT]?.instances;
    return Array.isArray(instances) ? instances : [];
  } catch (cause) {
    throw new Error(String(cause), { cause });
  }
}
