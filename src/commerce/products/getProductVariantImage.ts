import { ProductImageGroupsType } from '@/foundation/constants/product';
import { withImagePreset } from './withImagePreset';

const { LIFESTYLE } = ProductImageGroupsType;
const LIFESTYLE_PRESET = '?$qma10_423_cart$';
const CROPPED_PRESET = '?$qma10_506_630$&crop=195,0,1605,2000&anchor=1000,1000';

/** The picture of an order or checkout line, at that line's size. */
export function getProductVariantImage(uri: string): { uri: string } {
  const base = withImagePreset(uri, '');
  if (uri.includes(LIFESTYLE)) return { uri: base.replace(LIFESTYLE, (name) => name + LIFESTYLE_PRESET) };
  return { uri: base && base + CROPPED_PRESET };
}
