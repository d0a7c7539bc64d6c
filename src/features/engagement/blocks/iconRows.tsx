/*
 * Draws rows that put a picture column beside a stack of texts. Both blocks share one icon column,
 * which works out the picture's height from a width and a ratio and keeps its spacing on the side
 * that faces the text. The plainer block is only a layout. The other makes the whole row pressable
 * through the link hook, can mirror its order, can end in an arrow chosen by name, and can put a
 * divider under the row, outside the pressable area.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { ImageSource } from '@/commerce/records/engagement';
import { useLink } from '@/features/engagement/actions/useLink';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { CTABlock, type CTABlockProps } from './CTABlock';
import { ImageBlock } from './ImageBlock';
import { toNumber } from './layout';
import { TextBlock, type TextBlockProps } from './TextBlock';
import { Touchable } from './Touchable';
import { DividerBlock, type DividerBlockProps, type Switchable } from './textLayouts';

/**
 * Numbers that editors set for the picture column. Only `ratio` is allowed to be text, so it is
 * the one that goes through `toNumber` before any arithmetic.
 */
interface Icon {
  source?: ImageSource;
  containerStyle?: ViewStyle;
  iconWidth?: number;
  /** Towards the text. */
  iconSpacing?: number;
  ratio?: number | string;
}

/**
 * The height follows from width by height: a width of 48 with a ratio of '1.5' gives 32. A missing
 * or unreadable ratio becomes 0, and the `&&` then yields a height of 0 instead of dividing by it.
 * `isAfterText` moves the spacing to the left margin, because the text then lies on the left of
 * the picture.
 */
function IconColumn({ icon = {}, isAfterText }: { icon?: Icon; isAfterText?: boolean }) {
  const { source, containerStyle, iconWidth: width = 0, iconSpacing } = icon;
  const ratio = toNumber(icon.ratio);
  return (
    <View
      style={[
        styles.icon,
        { width },
        isAfterText ? { marginLeft: iconSpacing } : { marginRight: iconSpacing },
      ]}
    >
      <ImageBlock
        source={source}
        containerStyle={containerStyle}
        imageStyle={{ width, height: ratio && width / ratio }}
      />
    </View>
  );
}

interface TextWithIconProps {
  containerStyle?: ViewStyle;
  contents?: { Image?: Icon; Title?: TextBlockProps; Subtitle?: TextBlockProps };
}

/**
 * Title and subtitle are drawn without a switch, and spreading a missing one just passes no props.
 * With no Image the column falls back to an empty icon of width 0, so the texts take the whole
 * row.
 */
export function TextWithIconBlock({ containerStyle, contents }: TextWithIconProps) {
  return (
    <View style={[styles.columns, containerStyle]}>
      <IconColumn icon={contents?.Image} />
      <View style={styles.rest}>
        <TextBlock {...contents?.Title} />
        <TextBlock {...contents?.Subtitle} />
      </View>
    </View>
  );
}

/**
 * Sizes belong to each drawing, so a new arrow needs its own width and height here. The lookup
 * gives undefined for a name that is not listed.
 */
const ARROWS = new Map<string, { source: ImageSourcePropType; size: ImageStyle }>([
  ['rightArrow', { source: assetsImages.rightArrowIcon, size: { width: 8, height: 13 } }],
  ['rightBlockArrow', { source: assetsImages.rightBlockArrow, size: { width: 8, height: 16 } }],
  ['rightCategoryArrow', { source: assetsImages.arrowRightIcon, size: { width: 9, height: 16 } }],
]);

interface IconTextProps {
  containerStyle?: ViewStyle;
  imageAlignment?: string;
  link?: string;
  /** Centres the row, whose text then takes only its own width. */
  arrowButton?: boolean;
  contents?: {
    Image?: Icon;
    Eyebrow?: Switchable<TextBlockProps>;
    Text?: TextBlockProps;
    CTA?: Switchable<CTABlockProps>;
    Icon?: { type?: string; iconStyle?: ImageStyle };
    Divider?: DividerBlockProps;
  };
}

/**
 * `imageAlignment` of 'right' reverses the flex direction and leaves the children in their order,
 * so the icon stays the first child but is drawn last. The eyebrow and the CTA need `enabled`,
 * while the main text is always drawn and also labels the row for screen readers.
 */
export function IconTextBlock({
  containerStyle,
  imageAlignment,
  link,
  arrowButton,
  contents = {},
}: IconTextProps) {
  const isReversed = imageAlignment === 'right';
  // Three outcomes: no Icon means no arrow, an Icon without a type means 'rightArrow' at 8 by 13,
  // and an Icon with an unlisted type means no arrow either. `iconStyle` comes after the listed
  // size in the style array, so it can change it.
  const arrow = contents.Icon && ARROWS.get(contents.Icon.type ?? 'rightArrow');

  return (
    <>
      <Touchable
        onPress={useLink(link)}
        label={contents.Text?.text}
        style={[styles.row, isReversed && styles.reversed, arrowButton && styles.centred, containerStyle]}
      >
        {contents.Image ? <IconColumn icon={contents.Image} isAfterText={isReversed} /> : null}
        <View style={!arrowButton && styles.rest}>
          {contents.Eyebrow?.enabled ? <TextBlock {...contents.Eyebrow} /> : null}
          <TextBlock {...contents.Text} />
          {contents.CTA?.enabled ? <CTABlock {...contents.CTA} /> : null}
        </View>
        {arrow ? (
          <Image
            source={arrow.source}
            resizeMode="contain"
            style={[styles.arrow, arrow.size, contents.Icon?.iconStyle]}
          />
        ) : null}
      </Touchable>
      {contents.Divider ? <DividerBlock {...contents.Divider} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  row: { flexDirection: 'row', alignItems: 'center' },
  reversed: { flexDirection: 'row-reverse' },
  centred: { justifyContent: 'center' },
  icon: { alignItems: 'center' },
  rest: { flex: 1 },
  arrow: { marginLeft: 10 },
});
