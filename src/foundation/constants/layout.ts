import { Dimensions, type Insets } from 'react-native';
import { getBrandObject } from '@/foundation/brand/getBrandObject';

// The app is portrait only, so the size is read once. In a browser "screen" is the monitor, not the phone frame.
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('window');

export const TOP_BAR_HEIGHT = getBrandObject({ tamsel: 50, vevozadurodu: 50 });
/** The bar that a screen draws itself, with its bottom border. */
export const DEFAULT_CUSTOM_TOP_BAR_HEIGHT = 50;

/** Height of the hidden title's placeholder, and the scroll step of a collapsing hero title. */
export const HIDE_TITLE_HEIGHT = 30;
export const HERO_HEADING_PADDING = 70;

export const PDP_FOOTER_CTA_ROW_HEIGHT = 86;
export const PDP_IMAGE_ZOOM_SCALE = { min: 1, max: 3 } as const;

export const HIT_SLOP: Insets = { top: 10, right: 10, bottom: 10, left: 10 };
export const HIT_SLOP_LARGE: Insets = { top: 25, right: 25, bottom: 25, left: 25 };
