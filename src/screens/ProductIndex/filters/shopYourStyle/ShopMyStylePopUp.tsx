/*
 * Shows a card that fades out when closed, or opens the filter modal when its link is pressed. The
 * quiz answers present at mount decide whether it may appear, and the hook's disabled flag can
 * hold it back on any render after that. Both ways out set isVisible to false and nothing sets it
 * to true again, so the card stays away until the component is mounted anew.
 */
import { useState } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { TextLink } from '@/components/TextLink/TextLink';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { AnimationDuration } from '@/foundation/constants/timing';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { keys, string } from '@/foundation/i18n/i18n';
import { timeTo } from '@/foundation/theme/animations/timeTo';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontFamily } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRefinementsModal } from '@/screens/ProductIndex/filters/useRefinementsModal';
import { useAppSelector } from '@/state/hooks';
import { getStyleQuizPreferences } from '@/state/selectors/account';

/** A card at the foot of a listing, which leads a shopper with quiz styles to their filters. It shows once. */
export function ShopMyStylePopUp() {
  // These hooks must stay above the early return below, since React needs the same hooks in the
  // same order on each render, hidden card or not.
  const answers = useAppSelector(getStyleQuizPreferences);
  // useState takes its argument on the first render only, so answers that arrive or change later
  // neither show nor hide the card. Missing answers and an empty style list both start it hidden.
  const [isVisible, setIsVisible] = useState(Boolean(answers?.style.length));
  const opacity = useAnimatedValue(1);
  const { showFilterModal, disableShowFilterModalButton } = useRefinementsModal(true);

  // The modal is not waited for: the card goes at once and without a fade, rather than staying
  // until the modal has been dealt with.
  function onShopMyStyle() {
    void showFilterModal();
    setIsVisible(false);
  }

  // The card is removed in the animation's callback, because removing it straight away would leave
  // no fade to see.
  const closePopUp = () => timeTo(opacity, 0, AnimationDuration.Short).start(() => setIsVisible(false));

  // Until the listing has loaded, the modal would have no filters to offer.
  if (!isVisible || disableShowFilterModalButton) return null;

  return (
    <Animated.View style={[styles.card, { opacity }]}>
      <Image source={assetsImages.hanger} resizeMode="contain" style={styles.hanger} />
      <Text role="heading" style={styles.title}>
        {string(keys.plp.yourPersonalStyle)}
      </Text>
      <View style={styles.row}>
        <Text style={styles.lead}>{string(keys.plp.filterBy)} </Text>
        <TextLink text={string(keys.plp.shopMyStyle)} onPress={onShopMyStyle} />
      </View>
      <CloseIconButton hitSlop={HIT_SLOP} size={12} onPress={closePopUp} style={styles.close} />
    </Animated.View>
  );
}

/**
 * The card is pinned to the bottom and sides of its parent, so it lies over the listing and takes
 * no room in its layout.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    gap: 6,
    padding: 20,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: palette.systemBackgroundPrimary,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.12)',
  },
  hanger: { width: 28, height: 22 },
  title: fontStyle('base', {
    fontFamily,
    fontSize: textSize.body,
    letterSpacing: 1,
    textTransform: 'uppercase',
  }),
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  lead: fontStyle('small', { fontSize: textSize.label, lineHeight: 16 }),
  close: { position: 'absolute', top: 8, right: 8, padding: 12 },
});
