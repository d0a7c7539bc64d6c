import { env } from '@/framework/env/env';
import { ProductImageGroupsType } from './product';

/** Presets of the image server, appended to a picture's address. */
export const imgQueryParams = {
  swatch: '?$qm_df_40_swatch$',
  lifestyle: '?$qm_df_rv_sq_lif$',
  PLP: '?$plpMob$',
  zuZir: '?$qmapp$',
  PDP: '?$qm_df_pdp_4_5_mob$',
  wardrobe: '?$zuzir_wardrobe$',
  zoom: '?$qm_df_zoom_lif$',
} as const;

/** Height over width of a picture fetched with the `lifestyle` preset. */
export const qmDfRvSqLifImageQueryRatio = 1.25;

/** Ends with a slash. */
export const QM_MEDIA_IMAGE_SERVICE_URL = env.app.imageServiceUrl;

export const TAMSEL_PIP_PRIORITIZE_IMAGE_TYPE = ProductImageGroupsType.LIFESTYLE;
