import type { ProductOption } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import {
  HOME_FURNITURE_OPTION_FINISH_ID,
  HOME_LIGHTING_OPTION_FINISH_ID,
  HOME_RUGS_OPTION_COLOR_ID,
} from '@/foundation/constants/lineAttributes';

/** The option that plays the colour's role for a home product. The product need not have it. */
export function getHomeOverrideColorOptionId(
  options: ProductOption[] = [],
  isRugs = false,
  isFurniture = false,
): string {
  const ids = options.map(({ id }) => id);
  const color = ids.find((id) => id.includes(OptionIDs.colorname));
  if (color) return color;

  const finish = ids.find((id) => id === OptionIDs.finish);
  if (isRugs) return finish ?? HOME_RUGS_OPTION_COLOR_ID;
  if (!isFurniture) return finish ?? HOME_LIGHTING_OPTION_FINISH_ID;
  return ids.find((id) => id.includes(OptionIDs.upholstery)) ?? finish ?? HOME_FURNITURE_OPTION_FINISH_ID;
}
