/*
 * Fades from the previous title to the new one whenever the title changes. CrossFadingTitle
 * remembers the pair of titles, and Fade draws both on top of each other with opposite opacities.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ACTIONS_ROOM } from '@/features/shell/TopBar/HeaderComponent';
import { useFadeIn } from '@/foundation/hooks/useFadeIn';
import { lettering, TRANSITION_MS } from './wardrobeLook';

function Fade({ from, to }: { from: string; to: string }) {
  const incoming = useFadeIn(TRANSITION_MS);
  // Derived from the one running value, so the two stay in step: at 0.25 the new title has opacity
  // 0.25 and the old one 0.75.
  const outgoing = incoming.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <View style={styles.frame}>
      <Animated.Text
        aria-hidden
        numberOfLines={2}
        style={[lettering.label, styles.title, { opacity: outgoing }]}
      >
        {from}
      </Animated.Text>
      <Animated.Text
        role="heading"
        numberOfLines={2}
        style={[lettering.label, styles.title, { opacity: incoming }]}
      >
        {to}
      </Animated.Text>
    </View>
  );
}

export function CrossFadingTitle({ title }: { title: string }) {
  const [change, setChange] = useState({ from: '', to: title });
  // Setting state while rendering makes React render again at once with the new pair. The
  // comparison ends the loop, as the next pass finds both titles equal. Going from A to B stores
  // from A, to B.
  if (title !== change.to) setChange({ from: change.to, to: title });
  // A new key mounts a fresh Fade, which is what starts the animation from the beginning.
  return <Fade key={change.to} {...change} />;
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: ACTIONS_ROOM,
    right: ACTIONS_ROOM,
    justifyContent: 'center',
  },
  title: { position: 'absolute', width: '100%', lineHeight: 12, textTransform: 'uppercase' },
});
