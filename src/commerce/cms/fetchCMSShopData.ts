/*
 * Loads one group of the content document and turns the blocks of its shop tab slot into typed
 * records. The environment's name decides which document is read. Each block then passes through
 * readers that pick the known fields one by one, and a group, slot or list that is absent gives an
 * empty list.
 */
import { type EditedReader, listOf, record, text } from '@/commerce/normalizers/edited';
import { env } from '@/framework/env/env';
import { CoreContentManagementSystemProvider } from './CoreContentManagementSystemProvider';
import { ContentManagementSystemEnvironment, type ShopContentInstance } from './types';

const PROPERTY_ID = '577';
const SHOP_TAB_SLOT = 'Shop-Tab-Content';
/**
 * The first two words match anywhere in the name, the last only as the whole name. Case matters.
 */
const PRODUCTION_NAMES = /prod|store|^ru_vizad$/;

export function getContentEnvironment(envName = ''): ContentManagementSystemEnvironment {
  // Must come first: 'qm_dev_store' also matches the production pattern through "store".
  if (envName.includes('dev')) return ContentManagementSystemEnvironment.UAT;
  return PRODUCTION_NAMES.test(envName)
    ? ContentManagementSystemEnvironment.PROD
    : ContentManagementSystemEnvironment.NONE;
}

/**
 * A value that is no record gives undefined, so a bad image costs the block its picture but not
 * its other fields.
 */
const image: EditedReader<{ path?: string }> = (value, name) => {
  const picture = record(value, name);
  return picture && { path: picture.read('path', text) };
};

const block: EditedReader<ShopContentInstance> = (value, name) => {
  const instance = record(value, name);
  return (
    instance && {
      id: instance.read('id', text),
      'Location-Label': instance.read('Location-Label', text),
      'Image-1': instance.read('Image-1', image),
      'Image-2': instance.read('Image-2', image),
      'Link-1': instance.read('Link-1', text),
      'Link-2': instance.read('Link-2', text),
    }
  );
};

export async function fetchCMSShopData(group: string): Promise<ShopContentInstance[]> {
  // One keeps its document for good, and the editors may have published since.
  const provider = new CoreContentManagementSystemProvider({
    propertyId: PROPERTY_ID,
    environment: getContentEnvironment(env.app.envName),
  });
  try {
    const slot = (await provider.contentForGroup(group))?.[SHOP_TAB_SLOT];
    return listOf(block)(slot?.instances, SHOP_TAB_SLOT) ?? [];
  } catch (cause) {
    // The text names the kind of the original error as well as its message, and `cause` keeps the
    // error itself.
    throw new Error(String(cause), { cause });
  }
}
