/*
 * Lists the names of a product's promotions, one line each, or renders nothing when there are
 * none.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { PromotionDocument } from '@/commerce/wire/product';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

interface Props {
  /**
   * Each id serves as a React key, so it has to be unique within the list.
   */
  promos: PromotionDocument[];
  containerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
}

export function PDPPromos({ promos, containerStyles, titleStyles }: Props) {
  if (promos.length === 0) return null;
  return (
    <View style={containerStyles}>
      {promos.map(({ id, name }) => (
        <BrandText key={id} style={[styles.title, titleStyles]}>
          {name}
        </BrandText>
      ))}
    </View>
  );
}

/**
 * The top margin belongs to each line, so it also spaces the lines from each other. The caller's
 * titleStyles come later and win over these values.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: 15,
    fontSize: textSize.small,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: palette.textTertiary,
  },
});
