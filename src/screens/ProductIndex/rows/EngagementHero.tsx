import { Animated, type LayoutChangeEvent } from 'react-native';
import type { EngagementMessage } from '@/commerce/records/engagement';
import { Story } from './Story';

/** The hero starts this far above the top of the list. */
export const HERO_OVERLAP = 30;
const FADE_DISTANCE = 70;

interface EngagementHeroProps {
  message: EngagementMessage;
  scrollY: Animated.Value;
  heroHeight: number;
  setHeroHeight: (height: number) => void;
}

/** The story at the top of a listing. It fades once half of it has scrolled away. */
export function EngagementHero({ message, scrollY, heroHeight, setHeroHeight }: EngagementHeroProps) {
  const opacity = scrollY.interpolate({
    inputRange: [heroHeight / 2, heroHeight / 2 + FADE_DISTANCE],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  const handleHeroLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const height = Math.round(nativeEvent.layout.height);
    if (Math.abs(height - heroHeight) > 1) setHeroHeight(height);
  };

  return (
    <Animated.View
      testID="listing-hero"
      onLayout={handleHeroLayout}
      style={{ marginTop: -HERO_OVERLAP, opacity }}
    >
      <Story message={message} />
    </Animated.View>
  );
}
