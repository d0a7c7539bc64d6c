/*
 * Lays a pressable layer over a video and draws a play badge in its middle while the video is
 * paused. It keeps no state: the parent passes `paused` and changes it in `onPress`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';

interface PlayControlProps {
  paused: boolean;
  /** For a control that does something other than play and stop. */
  label?: string;
  onPress: () => void;
}

/** Covers a video, with a play badge while it is stopped. */
export function PlayControl({ paused, label, onPress }: PlayControlProps) {
  // The spoken label names what a press will do, so a paused video is announced with `playVideo`.
  // A `label` from the parent replaces both.
  const { playVideo, stopVideo } = keys.accessibilityLabels;
  return (
    <Pressable
      role="button"
      aria-label={label ?? string(paused ? playVideo : stopVideo)}
      onPress={onPress}
      style={[StyleSheet.absoluteFill, styles.centred]}
    >
      {paused ? (
        <View style={[styles.badge, styles.centred]}>
          <View style={styles.triangle} />
        </View>
      ) : null}
    </Pressable>
  );
}

/**
 * The triangle is a view without content whose borders make the shape. The transparent top and
 * bottom borders cut the white left one into a point, giving 18 wide by 24 high and pointing
 * right. `left: 3` shifts it, since a triangle centred by its box looks too far left.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  badge: { width: 60, height: 60, borderRadius: 30, backgroundColor: 'rgba(0, 0, 0, 0.66)' },
  triangle: {
    left: 3,
    borderTopWidth: 12,
    borderBottomWidth: 12,
    borderLeftWidth: 18,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderLeftColor: '#fff',
  },
});
