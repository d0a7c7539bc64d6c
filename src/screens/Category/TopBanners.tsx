/*
 * Draws a category's two upper pictures side by side. Each gets its entrance from the shared
 * animations and its drift from the page's scroll value, applied to nested views so that the two
 * movements add up.
 */
import { Animated, StyleSheet, View } from 'react-native';
import type { ShopContentInstance } from '@/commerce/cms/types';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { Banner } from './Banner';
import type { CategoryAnimations } from './useCategoryAnimate';

/**
 * Three to four: a width of 150 gives a height of 200.
 */
const portrait = (width: number) => ({ width, height: (width * 4) / 3 });

/**
 * The widths leave 5% of the screen between the pictures: 140 and 240 on a screen 400 wide, 20
 * apart. The const assertion keeps slot and shift literal, so they can index the content and the
 * animations.
 */
const SIDES = [
  { slot: 1, size: portrait(SCREEN_WIDTH * 0.35), shift: 'leftImageTranslateX', drift: -140 },
  { slot: 2, size: portrait(SCREEN_WIDTH * 0.6), shift: 'rightImageTranslateX', drift: 380 },
] as const;
const DRIFT_DISTANCE = 350;

interface Props {
  content: ShopContentInstance;
  animations: CategoryAnimations;
  scrollOffset: Animated.Value;
  onPressImage: (link?: string) => void;
}

/** Two pictures that slide in from the edges, and part again as the page scrolls. */
export function TopBanners({ content, animations, scrollOffset, onPressImage }: Props) {
  return (
    <View style={styles.row}>
      {SIDES.map(({ slot, size, shift, drift }) => {
        // At a scroll of 175, half the distance, the left picture has moved by -70 and the right
        // by 190.
        const translateX = scrollOffset.interpolate({
          inputRange: [0, DRIFT_DISTANCE],
          outputRange: [0, drift],
          extrapolate: 'clamp',
        });
        // Two views: the entrance runs on the native driver and the drift does not.
        return (
          <Animated.View
            key={slot}
            style={{ opacity: animations.imagesOpacity, transform: [{ translateX: animations[shift] }] }}
          >
            <Animated.View style={{ transform: [{ translateX }] }}>
              <Banner
                uri={content[`Image-${slot}`]?.path}
                label={string(keys.accessibilityLabels.categoryTopBanner)}
                size={size}
                onPress={() => onPressImage(content[`Link-${slot}`])}
              />
            </Animated.View>
          </Animated.View>
        );
      })}
    </View>
  );
}

/**
 * A slot without a picture still leaves its empty wrapper in the row, so the other picture keeps
 * to its own edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: 28 },
});
