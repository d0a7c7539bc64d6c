/*
 * Draws the mark that shows whether an accordion section is open, as a turning arrow, one of two
 * images, or a plus and minus sign. `AccordionIcon` picks the form on each render from
 * `iconFormat` and falls back to the sign. Only the arrow keeps state of its own: an animated
 * value that follows `isOpen`.
 */
import { useEffect } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
} from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { timeTo } from '@/foundation/theme/animations/timeTo';
import { textSize } from '@/foundation/theme/textSize';
import { kitImages } from '@/qvcomponents/kitImages';

export interface AccordionIconOptions {
  iconFormat?: 'arrow' | 'image' | 'plusminus';
  arrowIconImage?: ImageSourcePropType;
  /** The arrow's rotation when open and when closed. */
  arrowRange?: [open: string, closed: string];
  arrowIconStyle?: StyleProp<ImageStyle>;
  animationDuration?: number;
  openIconImage?: ImageSourcePropType;
  closedIconImage?: ImageSourcePropType;
  openIconStyle?: StyleProp<ImageStyle>;
  closedIconStyle?: StyleProp<ImageStyle>;
  plusMinusStyle?: StyleProp<TextStyle>;
}

type Props = AccordionIconOptions & { isOpen: boolean };

function Arrow({
  isOpen,
  arrowIconImage = kitImages.arrow,
  arrowRange = ['-90deg', '90deg'],
  arrowIconStyle,
  animationDuration = 200,
}: Props) {
  const toValue = isOpen ? 0 : 1;
  // Starts at the target, so a newly mounted arrow stands in its final position and only later
  // changes of `isOpen` turn it.
  const turn = useAnimatedValue(toValue);

  useEffect(() => {
    const animation = timeTo(turn, toValue, animationDuration);
    animation.start();
    // Stops a turn still under way before the next one starts on the same value, and on unmount.
    return () => animation.stop();
  }, [turn, toValue, animationDuration]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: arrowRange });
  return (
    <Animated.Image
      source={arrowIconImage}
      resizeMode="contain"
      style={[styles.arrow, arrowIconStyle, { transform: [{ rotate }] }]}
    />
  );
}

export function AccordionIcon(props: Props) {
  const { isOpen, iconFormat, openIconImage, closedIconImage } = props;
  if (iconFormat === 'arrow') return <Arrow {...props} />;

  // With neither image given, this format falls through to the plus and minus sign. With just one,
  // the state that lacks an image draws nothing.
  if (iconFormat === 'image' && (openIconImage || closedIconImage)) {
    const source = isOpen ? openIconImage : closedIconImage;
    if (!source) return null;
    return (
      <Image
        source={source}
        resizeMode="contain"
        style={[styles.image, isOpen ? props.openIconStyle : props.closedIconStyle]}
      />
    );
  }

  return (
    <Text aria-hidden style={[styles.plusMinus, props.plusMinusStyle]}>
      {isOpen ? '–' : '+'}
    </Text>
  );
}

const styles = StyleSheet.create({
  arrow: { width: 12, height: 20 },
  image: { width: 15, height: 15 },
  plusMinus: { fontSize: textSize.heading, lineHeight: 20, fontWeight: 'bold' },
});
