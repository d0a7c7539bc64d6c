import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Easing, type ImageSourcePropType, StyleSheet } from 'react-native';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { loopAnimation } from '@/platform/animation/loopAnimation';
import { CTAButtonTypesSpinner } from './types';

const TURN_MS = 1000;

export interface LoaderProps {
  /** Without one, the system's activity indicator is drawn. */
  typeSpinner?: CTAButtonTypesSpinner;
  customIconSpinner?: ImageSourcePropType;
  activityIndicatorColor?: string;
}

export function getLoaderImage(
  typeSpinner: CTAButtonTypesSpinner | undefined,
  customIconSpinner?: ImageSourcePropType,
): ImageSourcePropType | undefined {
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

function SpinningImage({ source }: { source: ImageSourcePropType }) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const spin = loopAnimation(
      Animated.timing(turn, { toValue: 1, duration: TURN_MS, easing: Easing.linear, useNativeDriver: true }),
    );
    spin.start();
    return () => spin.stop();
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.Image
      role="progressbar"
      aria-label="Loading"
      source={source}
      resizeMode="contain"
      style={[styles.image, { transform: [{ rotate }] }]}
    />
  );
}

export function Loader({
  typeSpinner,
  customIconSpinner,
  activityIndicatorColor = palette.systemBackgroundPrimary,
}: LoaderProps) {
  const source = getLoaderImage(typeSpinner, customIconSpinner);
  if (source) return <SpinningImage source={source} />;
  if (typeSpinner === CTAButtonTypesSpinner.custom) return null;
  return <ActivityIndicator aria-label="Loading" size="small" color={activityIndicatorColor} />;
}

const styles = StyleSheet.create({
  image: { width: 22, height: 22 },
});
