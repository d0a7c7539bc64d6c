import { assetsImages } from './assetsImages';

/** The icons of the native top bar's buttons. */
export const navIcons = {
  search: assetsImages.searchHeaderIcon,
  share: assetsImages.shareIcon,
  backArrow: assetsImages.arrowBackIcon,
  topBarBackButton: assetsImages.arrowBackIcon,
  close: assetsImages.close,
};
