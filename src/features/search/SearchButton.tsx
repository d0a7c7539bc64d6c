/*
 * Draws the search icon as a button and records the search it opens as a Dynatrace action. A press
 * passes through a debounced callback to openSearch, which enters the action, waits for the search
 * and then leaves the action.
 */
import { Image, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { logError } from '@/foundation/errors/logError';
import { useDebouncedCallback } from '@/foundation/hooks/useDebouncedCallback';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { heightPercentage, widthPercentage } from '@/foundation/theme/percentages';
import { type Modals, useModals } from '@/framework/modals/useModals';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { showSearch } from './showSearch';

async function openSearch(modals: Modals) {
  const action = Dynatrace.enterAutoAction('Search Icon');
  // The rejection is caught before the action is left, so a failed search is logged and its action
  // still ends. It also lets the press handler drop the promise.
  await showSearch(modals).catch(logError);
  action.leaveAction();
}

interface Props {
  /** A light icon, for a dark page. */
  inverse?: boolean;
  /**
   * Applied after the button's own style, so a page can override the offset or the size.
   */
  containerStyles?: StyleProp<ViewStyle>;
}

export function SearchButton({ inverse, containerStyles }: Props) {
  const modals = useModals();
  // With 'first' the opening press acts at once and the rest of a burst is dropped: five quick
  // presses open one search, not five stacked ones.
  const handlePress = useDebouncedCallback(() => void openSearch(modals), CTA_DEBOUNCE_TIMEOUT, 'first');

  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.search)}
      hitSlop={HIT_SLOP}
      onPress={() => handlePress()}
      style={[styles.button, containerStyles]}
    >
      <Image
        source={inverse ? assetsImages.searchLight : assetsImages.searchHeaderIcon}
        resizeMode="contain"
        style={styles.icon}
      />
    </Pressable>
  );
}

/**
 * The 16-point icon sits in a button of 38 by 38, which leaves 11 points of touch area on each
 * side before HIT_SLOP is added.
 */
const styles = StyleSheet.create({
  button: {
    top: heightPercentage(0.5),
    left: widthPercentage(2),
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 16, height: 16 },
});
