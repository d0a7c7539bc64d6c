/*
 * Draws a pressable button whose colours, height and caption size come from lookup tables keyed by
 * `color` and `size`. Filled buttons paint the palette colour behind a matching caption colour,
 * while outlined and link buttons leave the background transparent and use the palette colour for
 * the caption. While `loading`, a spinner replaces icon and caption, but presses are blocked only
 * by `disabled`.
 */
import { memo, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  TouchableHighlight,
  type TouchableHighlightProps,
  View,
  type ViewStyle,
} from 'react-native';
import { darken } from '@/qvcomponents/theme/shades';
import { border, palette as kitPalette, type Palette } from '@/qvcomponents/theme/theme';
import { ButtonStyles as styles, stylesSize, stylesTextSize } from './ButtonStyles';
import { Loading } from './Loading';

/**
 * Pairs each background role with the palette role for text on top of it. The keys also define the
 * values `color` accepts, so a new colour needs an entry here.
 */
const CAPTION_ROLES = {
  primary: 'onPrimary',
  secondary: 'onSecondary',
  accent: 'onAccent',
  error: 'onError',
  background: 'onBackground',
  surface: 'onSurface',
} as const;

export interface ButtonProps
  extends Pick<
    TouchableHighlightProps,
    'onPress' | 'onLongPress' | 'disabled' | 'underlayColor' | 'accessibilityLabel' | 'hitSlop' | 'style'
  > {
  title?: string;
  color?: keyof typeof CAPTION_ROLES;
  size?: keyof typeof stylesSize;
  /** Outlined. */
  light?: boolean;
  /** The caption alone. */
  link?: boolean;
  full?: boolean;
  loading?: boolean;
  icon?: ImageSourcePropType;
  /** Read once, when the button is made. */
  palette?: Palette;
  /** Picks the caption from `dynamicTitleStates`. */
  selectedTitleState?: number;
  dynamicTitleStates?: string[];
  viewStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

export const Button = memo(function Button({
  title,
  color = 'primary',
  size = 'medium',
  light,
  link,
  ...props
}: ButtonProps) {
  // Held in state, so a different `palette` passed later has no effect on a mounted button.
  const [palette] = useState(props.palette ?? kitPalette);
  // The border depends on `light` alone, so a button with both `light` and `link` is still
  // outlined.
  const isFilled = !light && !link;
  // Without a selected state the index is -1, which finds nothing and yields `title`; an index
  // past the end does the same. The accessible name does not follow these states.
  const caption = props.dynamicTitleStates?.[props.selectedTitleState ?? -1] ?? title;

  return (
    <TouchableHighlight
      accessibilityRole="button"
      aria-label={props.accessibilityLabel ?? title}
      // On a phone this touchable reads only the older name.
      accessibilityState={{ busy: props.loading }}
      aria-busy={props.loading}
      onPress={props.onPress}
      onLongPress={props.onLongPress}
      disabled={props.disabled}
      hitSlop={props.hitSlop}
      underlayColor={props.underlayColor ?? darken(palette[color], 15)}
      style={[
        styles.container,
        { backgroundColor: isFilled ? palette[color] : 'transparent' },
        light && { borderWidth: border.width, borderColor: palette[color] },
        stylesSize[size],
        props.full && styles.full,
        props.style,
      ]}
    >
      <View style={styles.buttonInner}>
        {props.loading ? (
          <Loading />
        ) : (
          <View style={[styles.buttonView, props.viewStyle]}>
            {props.icon ? <Image source={props.icon} style={[styles.icon, props.iconStyle]} /> : null}
            <Text
              style={[
                styles.text,
                { color: palette[isFilled ? CAPTION_ROLES[color] : color] },
                stylesTextSize[size],
                props.titleStyle,
              ]}
            >
              {caption}
            </Text>
          </View>
        )}
      </View>
    </TouchableHighlight>
  );
});
