// All values are in milliseconds.

export const CTA_DEBOUNCE_TIMEOUT = 500;
export const FETCH_SUGGESTIONS_DEBOUNCE_TIMEOUT = 600;

/** How long the search screen waits for its transition before it focuses the input. */
export const NAVIGATOR_SCREEN_ANIMATION_DELAY = 1000;

/** How long an inline confirmation or error stays. */
export const MESSAGE_SHOWING_TIME = 3000;
export const TOOLTIP_AUTO_CLOSE = 4000;
export const PDP_FOOTER_AUTO_CLOSE = 4000;
export const AUTOCLOSE_ADD_TO_CART_MODAL_TIMEOUT = 6000;
export const AUTOCLOSE_POLL_SUBMIT_TIMEOUT = 6000;
export const AUTOCLOSE_SHARE_MODAL_TIMEOUT = 10000;

export const SHOP_FASTER_ANIMATION_SPEED_VALUE = 250;
export const SHOP_SLOWER_ANIMATION_SPEED_VALUE = 500;
export const AnimationDuration = { Short: 400, Medium: 750, Long: 1000 } as const;

/** What has been in view for less cannot have been read. */
export const READING_TIME = 1000;
