import { imageSet } from './imageSet';

/** The icons of the native top bar's buttons. */
export const navIcons = imageSet({
  search: () => require('@/assets/icons/searchHeaderIcon.png'),
  share: () => require('@/assets/icons/shareIcon.png'),
  backArrow: () => require('@/assets/icons/arrowBackIcon.png'),
  topBarBackButton: () => require('@/assets/icons/arrowBackIcon.png'),
  close: () => require('@/assets/icons/close.png'),
});
