/*
 * Draws a full-screen welcome page: a brand-specific backdrop, the emblem and word mark in the
 * middle, and a heading with a button to the shop at the bottom. Besides drawing, the component
 * starts two hooks whose results it doesn't use, one for onboarding and one for store details. The
 * wrapper is told not to scroll, to skip its loader and to leave out the safe area, so the page
 * lays itself out over the full height.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { useFtue } from '@/features/onboarding/useFtue';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { useInStoreDetails } from '@/features/stores/inStore/useInStoreDetails';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { toShop } from '@/foundation/destinations/browsing';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { brandMarks } from '@/foundation/theme/images/brandMarks';
import { WelcomeScreenVideos } from '@/foundation/theme/images/WelcomeScreenVideos';
import { palette } from '@/foundation/theme/palette';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { useAppSelector } from '@/state/hooks';
import { getGeofence } from '@/state/selectors/inStore';

/**
 * Used as text colour and as `tintColor`, which paints over the marks' own colours, so both images
 * match the heading.
 */
const WHITE = palette.textButtonLabelPrimary;

/**
 * Picked once, when the module loads, and not on each render.
 */
const backdrop = getBrandObject({
  vevozadurodu: WelcomeScreenVideos.welcome,
  tamsel: WelcomeScreenVideos.geolocation,
});

/** The first tab of both brands until For You and the feed are built: it hosts onboarding and leads to the shop. */
export function Home({ componentId }: ScreenProps) {
  const navigator = useNavigator();
  // The selector subscribes this screen to the geofence, so a change renders it again and hands
  // the hook the new value.
  useFtue(componentId, useAppSelector(getGeofence));
  useInStoreDetails();

  return (
    <ScreenWrapper
      fullScreen
      skipLoader
      scroll={false}
      needInSafeArea={false}
      componentId={componentId}
      headerComponentProps={{ hideBackButton: true, inverseTopBar: true }}
    >
      <View style={styles.page}>
        <Image source={backdrop} resizeMode="cover" style={styles.backdrop} />
        <View style={styles.marks}>
          <Image source={brandMarks.emblem} tintColor={WHITE} resizeMode="contain" style={styles.emblem} />
          <Image
            source={brandMarks.wordMark}
            tintColor={WHITE}
            resizeMode="contain"
            style={styles.wordMark}
          />
        </View>
        <View style={styles.invitation}>
          <Text role="heading" style={styles.welcome}>
            {string(keys.welcome.title)}
          </Text>
          <CTAButton
            type={CTAButtonTypes.secondary}
            text="Explore The Collection"
            handleOnPress={() => navigator.open(...toShop())}
          />
        </View>
      </View>
    </ScreenWrapper>
  );
}

/**
 * The backdrop is absolute and comes first among the children, so it takes no room and lies under
 * the rest. The marks take the height that the invitation leaves; their top padding of 120 moves
 * the centred pair down by 60. The page colour shows wherever the picture paints nothing.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.buttonPrimary },
  backdrop: { position: 'absolute', width: '100%', height: '100%' },
  marks: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingTop: 120 },
  emblem: { width: 72, height: 72 },
  wordMark: { width: 260, height: 20 },
  invitation: { gap: 24, paddingHorizontal: 24, paddingBottom: 40 },
  welcome: { fontFamily: fontFamilyDisplay, fontSize: 28, lineHeight: 36, textAlign: 'center', color: WHITE },
});
