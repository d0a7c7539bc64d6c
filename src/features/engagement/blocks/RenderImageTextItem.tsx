/*
 * Draws one tile or slide: a picture whose height follows from its width and ratio, an optional
 * panel with up to four lines of text, and an optional check icon. The whole item is one
 * Touchable, pressed through either the caller's handler or the item's own link. The names of the
 * lines tie everything together, as they key the item's data, the style props and the order of
 * drawing.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { ImageSource } from '@/commerce/records/engagement';
import { useLink } from '@/features/engagement/actions/useLink';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { toNumber } from './layout';
import { Picture } from './Picture';
import { Touchable } from './Touchable';

const HEIGHT_WITHOUT_RATIO = 0.36 * SCREEN_HEIGHT;
/**
 * The order here is the order on screen. Each name also makes a field of the item and a style
 * prop, so `header` is drawn with `headerStyle`, and a new name extends both types.
 */
const LINES = ['eyebrow', 'header', 'text', 'additional'] as const;
type Line = (typeof LINES)[number];

export interface ImageTextItem extends Partial<Record<Line, { value?: string }>> {
  source?: ImageSource;
  link?: string;
  ratio?: number | string;
  showText?: boolean;
}

export interface ImageTextOptions {
  imagePadding?: number;
  textPadding?: ViewStyle;
  textAlign?: TextStyle['textAlign'];
  backgroundColor?: string;
}

export type ImageTextStyles = Partial<Record<`${Line}Style`, TextStyle>>;

interface RenderImageTextItemProps extends ImageTextStyles {
  data: ImageTextItem;
  /** The picture's width, which with the item's ratio gives its height. */
  itemWidth: number;
  /** A grid's items have no additional line. */
  grid?: boolean;
  options?: ImageTextOptions;
  additionalItemStyle?: StyleProp<ViewStyle>;
  additionalImageStyle?: StyleProp<ViewStyle>;
  /** Called in place of the item's link. */
  onPressOverride?: () => void;
  accessibilityLabel?: string;
  /** Makes it a control that is on or off. */
  isChecked?: boolean;
  checkIcon?: ImageSourcePropType;
  checkIconStyle?: StyleProp<ImageStyle>;
}

/** A picture over a panel of text. The panel grows, so the items of one row end at the same height. */
export function RenderImageTextItem(props: RenderImageTextItemProps) {
  const { data, itemWidth, options, checkIcon } = props;
  // Called even when `onPressOverride` will replace its result, because a hook must run in every
  // render.
  const openLink = useLink(data.link);
  // The ratio is width over height and may come as a string: 300 wide at 1.5 gives 200 high. A
  // result of 0 selects HEIGHT_WITHOUT_RATIO and avoids a division by zero.
  const ratio = toNumber(data.ratio);
  // Comes last in each line's style list, so it wins over the line's own alignment; when unset,
  // that one stands.
  const alignment = options?.textAlign && { textAlign: options.textAlign };
  // Lines without a value are dropped, so they leave no empty Text in the panel.
  const lines = LINES.filter((line) => data[line]?.value && !(props.grid && line === 'additional'));

  return (
    <Touchable
      onPress={props.onPressOverride ?? openLink}
      label={props.accessibilityLabel ?? string(keys.accessibilityLabels.contentImage)}
      hint={data.header?.value}
      isChecked={props.isChecked}
      activeOpacity={0.8}
      style={[{ width: itemWidth }, props.additionalItemStyle]}
    >
      <View
        style={[
          styles.pictureBox,
          { height: ratio ? itemWidth / ratio : HEIGHT_WITHOUT_RATIO },
          props.additionalImageStyle,
        ]}
      >
        <Picture uri={data.source?.uri} style={[styles.picture, { margin: options?.imagePadding }]} />
      </View>
      {data.showText ? (
        <View style={[styles.panel, { backgroundColor: options?.backgroundColor }]}>
          <View style={[styles.words, options?.textPadding]}>
            {lines.map((line) => (
              <Text key={line} style={[props[`${line}Style`], alignment]}>
                {data[line]?.value}
              </Text>
            ))}
          </View>
        </View>
      ) : null}
      {checkIcon ? <Image source={checkIcon} style={props.checkIconStyle} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pictureBox: { backgroundColor: '#fff' },
  picture: { flex: 1 },
  panel: { flexGrow: 1 },
  words: { flexGrow: 1, justifyContent: 'center' },
});
