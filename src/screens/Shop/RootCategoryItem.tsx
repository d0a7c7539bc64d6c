import { useEffect } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { CategoryRecord } from '@/commerce/records/category';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { SHOP_SLOWER_ANIMATION_SPEED_VALUE } from '@/foundation/constants/timing';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

const STAGGER_MS = 200;
const RISE = 40;
/** On a short screen the titles close up, to stay clear of the goods in the picture behind them. */
const GAP = SCREEN_HEIGHT < 640 ? 8 : 30;

interface Props {
  data: CategoryRecord;
  index: number;
  categoryCount: number;
  onItemPress: (category: CategoryRecord) => void;
}

/** One title of the shop's front page. It rises into place after those above it. */
export function RootCategoryItem({ data, index, categoryCount, onItemPress }: Props) {
  const entrance = useAnimatedValue(0);

  useEffect(() => {
    const animation = Animated.timing(entrance, {
      toValue: 1,
      duration: SHOP_SLOWER_ANIMATION_SPEED_VALUE,
      delay: index * STAGGER_MS,
      useNativeDriver: true,
    });
    animation.start();
    return () => animation.stop();
  }, [entrance, index]);

  const translateY = entrance.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <Animated.View
      style={[index < categoryCount - 1 && styles.gap, { opacity: entrance, transform: [{ translateY }] }]}
    >
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={() => onItemPress(data)}>
        <Text style={styles.title}>{data.title}</Text>
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  gap: { marginBottom: GAP },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.display,
    lineHeight: 44,
    letterSpacing: 0.53,
    color: palette.textPrimary,
    textAlign: 'center',
  },
});
