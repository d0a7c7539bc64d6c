/*
 * Keeps an animated value each for x, y and scale, and runs the three together towards each new
 * place. The first place is shown without a glide, as the values begin there.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { GlidingProps } from './types';

/** A view that glides to each new place. */
export function Gliding({ place: { x, y, scale }, glideMs, style, ...props }: GlidingProps) {
  // Kept for the component's life: new values would begin at the target and skip the glide.
  const [motion] = useState(() => ({
    x: new Animated.Value(x),
    y: new Animated.Value(y),
    scale: new Animated.Value(scale),
  }));

  useEffect(() => {
    const timing = { duration: glideMs, useNativeDriver: true, isInteraction: false };
    const glide = Animated.parallel([
      Animated.timing(motion.x, { ...timing, toValue: x }),
      Animated.timing(motion.y, { ...timing, toValue: y }),
      Animated.timing(motion.scale, { ...timing, toValue: scale }),
    ]);
    glide.start();
    // A new place ends the glide under way, and the next sets out from where the view has got to.
    return () => glide.stop();
  }, [motion, x, y, scale, glideMs]);

  const transform = [{ translateX: motion.x }, { translateY: motion.y }, { scale: motion.scale }];
  return <Animated.View {...props} style={[style, { transform }]} />;
}
