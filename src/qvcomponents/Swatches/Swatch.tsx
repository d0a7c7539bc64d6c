/*
 * Draws one swatch as a colour, a picture or a text, whichever its data allows, inside a pressable
 * frame. The frame and its content are chosen together, so their styles match in kind and state. A
 * press hands the swatch's full props to onSelect, index included, which lets the list tell which
 * one was picked. A caller's render function takes over the whole drawing, press handling
 * included.
 */
import { memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { pressedState } from '@/platform/utils/pressedState';
import { SwatchesStyles as styles } from './SwatchesStyles';

export interface SwatchItem {
  value?: string;
  name?: string;
  color?: string;
  image?: ImageSourcePropType;
  /** A text is a colour, anything else a picture. */
  swatch?: string | ImageSourcePropType;
  /**
   * Swatch itself doesn't read this; Swatches turns an explicit false into disabled.
   */
  available?: boolean;
}

/**
 * For 'color' this yields colorStyle, selectedColorStyle and disabledColorStyle, each optional.
 */
type InEachState<Name extends string, Style> = Partial<
  Record<`${Name}Style` | `${'selected' | 'disabled'}${Capitalize<Name>}Style`, StyleProp<Style>>
>;

/** `colorContainerStyle`, `selectedColorContainerStyle`, `disabledTextStyle` and so on. */
export type SwatchStyles = InEachState<
  'colorContainer' | 'textContainer' | 'imageContainer' | 'color',
  ViewStyle
> &
  InEachState<'text', TextStyle> &
  InEachState<'image', ImageStyle>;

export interface SwatchProps extends SwatchItem, SwatchStyles {
  index: number;
  selected?: boolean;
  disabled?: boolean;
  onSelect?: (swatch: SwatchProps) => void;
  render?: (swatch: SwatchProps) => ReactNode;
}

function appearance({
  selected,
  disabled,
  swatch,
  ...props
}: SwatchProps): { frame: StyleProp<ViewStyle>; content: ReactNode } | undefined {
  // Later entries win in a React Native style list, so the disabled style overrides the selected
  // one, which overrides the base. A false entry is ignored.
  const inState = <Style,>(base: Style, whenSelected: Style, whenDisabled: Style) => [
    base,
    selected && whenSelected,
    disabled && whenDisabled,
  ];
  // Color comes before image, and both before swatch: an item with the color 'red' and a picture
  // is drawn as a red fill.
  const fill = props.color ?? props.image ?? swatch;

  if (typeof fill === 'string') {
    return {
      frame: inState<StyleProp<ViewStyle>>(
        [styles.colorContainerItem, props.colorContainerStyle],
        [styles.selectedColorContainerItem, props.selectedColorContainerStyle],
        props.disabledColorContainerStyle,
      ),
      content: (
        <View
          style={[
            styles.colorItem,
            inState(props.colorStyle, props.selectedColorStyle, props.disabledColorStyle),
            { backgroundColor: fill },
          ]}
        />
      ),
    };
  }
  if (fill) {
    return {
      frame: inState<StyleProp<ViewStyle>>(
        [styles.imageContainerItem, props.imageContainerStyle],
        [styles.selectedImageContainerItem, props.selectedImageContainerStyle],
        props.disabledImageContainerStyle,
      ),
      content: (
        <Image
          source={fill}
          style={[
            styles.imageItem,
            selected && styles.selectedImageItem,
            inState(props.imageStyle, props.selectedImageStyle, props.disabledImageStyle),
          ]}
        />
      ),
    };
  }
  // Without a fill the value is required, although the name is preferred for display: value 'M'
  // with name 'Medium' shows Medium, but a name alone draws nothing.
  if (!props.value) return undefined;
  return {
    frame: inState<StyleProp<ViewStyle>>(
      [styles.textContainerItem, props.textContainerStyle],
      [styles.selectedTextContainerItem, props.selectedTextContainerStyle],
      props.disabledTextContainerStyle,
    ),
    content: (
      <Text
        style={[styles.textItem, inState(props.textStyle, props.selectedTextStyle, props.disabledTextStyle)]}
      >
        {props.name ?? props.value}
      </Text>
    ),
  };
}

export const Swatch = memo(function Swatch(props: SwatchProps) {
  if (props.render) return props.render(props);
  const look = appearance(props);
  if (!look) return null;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={props.name ?? props.value}
      {...pressedState(Boolean(props.selected))}
      disabled={props.disabled}
      onPress={() => props.onSelect?.(props)}
      style={look.frame}
    >
      {look.content}
    </TouchableOpacity>
  );
});
