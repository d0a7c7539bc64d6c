/*
 * Draws a horizontal row of small image buttons beneath a gallery and marks the current one. It
 * holds no state: a press only reports its index, and the mark moves once the owner passes a new
 * `currentIndex`.
 */
import { Image, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { pressedState } from '@/platform/utils/pressedState';
import { tr, trKeys } from '@/qvcomponents/translations';
import type { ZoomImage } from './ZoomImages';

export interface ThumbnailLook {
  thumbnailContainerStyle?: StyleProp<ViewStyle>;
  thumbnailStyle?: StyleProp<ViewStyle>;
}

interface Props extends ThumbnailLook {
  images: readonly ZoomImage[];
  currentIndex: number;
  onPress: (index: number) => void;
}

/**
 * The rest `props` carry just the look. In the style list the caller's `thumbnailStyle` overrides
 * the 50 by 50 default, and the selected border overrides both. That border lies inside the box,
 * so a default picture shrinks from 50 to 44 when selected.
 */
export function Thumbnails({ images, currentIndex, onPress, ...props }: Props) {
  return (
    <ScrollView
      horizontal
      style={styles.list}
      contentContainerStyle={[styles.row, props.thumbnailContainerStyle]}
    >
      {images.map(({ src }, index) => {
        // Keyed by position, so the same source may occur twice.
        const key = `thumbnail-${index}`;
        const selected = index === currentIndex;
        return (
          <TouchableOpacity
            key={key}
            {...pressedState(selected)}
            accessibilityRole="button"
            aria-label={tr.string(trKeys.keldane.zoomCarousel.actions.focus.actionBtn)}
            onPress={() => onPress(index)}
            style={[styles.thumbnail, props.thumbnailStyle, selected && styles.selected]}
          >
            <Image source={src} resizeMode="cover" style={styles.image} />
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { columnGap: 10, padding: 10 },
  thumbnail: { width: 50, height: 50 },
  selected: { borderWidth: 3, borderColor: 'red' },
  image: { width: '100%', height: '100%' },
});
