import { SCREEN_HEIGHT } from '@/foundation/constants/layout';

/** Height over width of a hero picture. */
export const DEFAULT_CUSTOM_CAROUSEL_IMAGE_RATIO = 1.244;

export const HERO_TOP_OFFSET = SCREEN_HEIGHT >= 870 ? -10 : 0;
