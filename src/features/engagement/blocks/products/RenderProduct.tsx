/*
 * Draws one product as a pressable tile, with its picture above a name and a price. Heights are
 * computed from the item width and the system font scale, and `tileHeight` is exported so that a
 * placeholder can take up the same room. A press is reported first and then opens the product's
 * link, if it has one.
 */
import { PixelRatio, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { reportTouch } from '@/analytics/monitoring/reporters';
import { Picture } from '@/features/engagement/blocks/Picture';
import { Touchable } from '@/features/engagement/blocks/Touchable';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { alert } from '@/platform/alert/alert';
import { linking } from '@/platform/linking/linking';
import type { ProductTile } from './useBlockProducts';

const PICTURE_RATIO = 0.75;
/**
 * Grows with the system's font size but never shrinks below 65: a scale of 1.2 gives 78, and 0.85
 * still gives 65. Being a function, it reads the scale anew at each call.
 */
const textHeight = () => 65 * Math.max(1, PixelRatio.getFontScale());

/**
 * The picture's share is width by height, so a tile 150 wide is 200 + 65 = 265 high at the normal
 * font scale.
 */
export const tileHeight = (itemWidth: number) => itemWidth / PICTURE_RATIO + textHeight();

/**
 * Catches its own failures and shows them as an alert. The press handler relies on that, since it
 * does not wait for the promise and a rejection would go unhandled.
 */
async function openLink(link: string): Promise<void> {
  try {
    if (await linking.canOpenURL(link)) await linking.openURL(link);
    else alert(`An error occurred: can't handle url ${link}`);
  } catch (error) {
    alert(`An error occurred: ${error}`);
  }
}

export interface TileTextStyles {
  titleStyle?: TextStyle;
  priceStyle?: TextStyle;
}

interface RenderProductProps extends TileTextStyles {
  data: ProductTile;
  itemWidth: number;
  style: ViewStyle;
}

/**
 * The tile's height is the same with or without a name. The picture has `flex: 1`, so when there
 * is no name, and hence no text box or price, it fills the whole tile.
 */
export function RenderProduct({ data, itemWidth, style, titleStyle, priceStyle }: RenderProductProps) {
  const { name, link } = data;
  const label = string(keys.accessibilityLabels.carouselProductCard);

  // The touch is reported even when there is no link to open. Without a name the general card
  // label stands in for the titled one.
  const onProductPress = () => {
    reportTouch(name ? string(keys.dtCustomActions.carouselProductCard, { title: name }) : label);
    if (link) void openLink(link);
  };

  return (
    <Touchable
      onPress={onProductPress}
      label={label}
      hint={name}
      style={[{ height: tileHeight(itemWidth) }, style]}
    >
      <Picture uri={data.imageUrl} style={styles.picture} />
      {name ? (
        <View style={[styles.textContainer, { height: textHeight() }]}>
          <Text numberOfLines={2} style={[styles.title, titleStyle]}>
            {name}
          </Text>
          <Text style={[styles.subtitle, priceStyle]}>{data.price}</Text>
        </View>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, backgroundColor: palette.systemBackgroundSecondary },
  textContainer: { paddingTop: 10, paddingHorizontal: 16 },
  title: {
    fontFamily: fontText,
    fontSize: textSize.label,
    lineHeight: 15,
    letterSpacing: 0.5,
    color: '#1a1917',
  },
  subtitle: {
    marginTop: 6,
    fontFamily: fontTextMedium,
    fontSize: textSize.label,
    lineHeight: 15,
    color: '#1a1917',
  },
});
