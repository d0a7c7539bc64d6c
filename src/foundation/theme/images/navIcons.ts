import { baseAssetsImages } from './assetsImages';

/** The icons of the native top bar's buttons. */
export const navIcons = {
  search: baseAssetsImages.searchHeaderIcon,
  share: baseAssetsImages.shareIcon,
  backArrow: baseAssetsImages.arrowBackIcon,
  topBarBackButton: baseAssetsImages.arrowBackIcon,
  close: baseAssetsImages.close,
};
