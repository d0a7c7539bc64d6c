/*
 * Draws the waiting sign of a button, either a turning image or the system's indicator. The
 * spinner type is first resolved to an image, and the indicator is the fallback when no type is
 * set.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { Spinner } from '@/components/Loading/Spinner';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { Turning } from '@/platform/animation/Turning';
import { CTAButtonTypesSpinner } from './types';

export interface LoaderProps {
  /** Without one, the system's activity indicator is drawn. */
  typeSpinner?: CTAButtonTypesSpinner;
  /**
   * Read only when the type is `custom`.
   */
  customIconSpinner?: ImageSourcePropType;
  /**
   * Colours the system's indicator only; the images keep their own colours.
   */
  activityIndicatorColor?: string;
}

/**
 * Gives undefined both for an unset type and for `custom` without an image, so the caller has to
 * tell these two apart.
 */
function getLoaderImage(
  typeSpinner: CTAButtonTypesSpinner | undefined,
  customIconSpinner?: ImageSourcePropType,
): ImageSourcePropType | undefined {
  // `white` has the value 0, so a plain truth test would take it for an unset type.
  switch (typeSpinner) {
    case CTAButtonTypesSpinner.custom:
      return customIconSpinner;
    case CTAButtonTypesSpinner.white:
      return assetsImages.loaderWhite;
    case CTAButtonTypesSpinner.black:
      return assetsImages.loaderBlack;
    default:
      return undefined;
  }
}

const SpinningImage = ({ source }: { source: ImageSourcePropType }) => (
  <Turning accessible role="progressbar" aria-label={string(keys.accessibilityLabels.loading)}>
    <Image source={source} resizeMode="contain" style={styles.image} />
  </Turning>
);

export function Loader({
  typeSpinner,
  customIconSpinner,
  activityIndicatorColor = palette.systemBackgroundPrimary,
}: LoaderProps) {
  const source = getLoaderImage(typeSpinner, customIconSpinner);
  if (source) return <SpinningImage source={source} />;
  // A custom spinner whose image is not there draws nothing, instead of falling back to the
  // system's indicator.
  if (typeSpinner === CTAButtonTypesSpinner.custom) return null;
  return <Spinner color={activityIndicatorColor} />;
}

const styles = StyleSheet.create({
  image: { width: 22, height: 22 },
});
