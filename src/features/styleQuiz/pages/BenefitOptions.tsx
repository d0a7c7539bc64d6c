/*
 * Sets the benefits of the quiz side by side in a centred row, with a thin line between
 * neighbours. Mark draws what stands over each title: the benefit's own image, tinted, or a round
 * check badge when it has none. The styles a page passes come after the ones here, so they win
 * where both set the same property.
 */
import { Fragment } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { getMyStyleQuizColor, quizText } from '@/features/styleQuiz/quizStyles';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';

interface Benefit {
  /**
   * Also the React key of its entry, so two options in one list must not share a title.
   */
  title: string;
  /** A check badge stands in for it. */
  image?: { source: ImageSourcePropType; width: number; height: number };
}

interface Props {
  options: Benefit[];
  itemContainerStyles?: StyleProp<ViewStyle>;
  itemDividerStyles?: StyleProp<ViewStyle>;
}

const color = getMyStyleQuizColor();

function Mark({ image }: Pick<Benefit, 'image'>) {
  if (image) {
    // What is left after source goes to the style as it is: an image of width 21 and height 18
    // gives exactly these two. A field added to the type would land in the style too.
    const { source, ...size } = image;
    return <Image source={source} resizeMode="contain" tintColor={color} style={size} />;
  }
  return (
    <View style={styles.badge}>
      <Image source={assetsImages.check} resizeMode="contain" style={styles.check} />
    </View>
  );
}

export const BenefitOptions = ({ options, itemContainerStyles, itemDividerStyles }: Props) => (
  <View style={styles.row}>
    {options.map(({ title, image }, index) => (
      <Fragment key={title}>
        {index > 0 ? <View style={[styles.divider, itemDividerStyles]} /> : null}
        <View style={styles.benefit}>
          <View style={[styles.item, itemContainerStyles]}>
            <Mark image={image} />
          </View>
          <LimitedText maxFontSizeMultiplier={maxGrowth.bar} style={[quizText.body, styles.title]}>
            {title}
          </LimitedText>
        </View>
      </Fragment>
    ))}
  </View>
);

/**
 * A title is 90 wide in a column of 54, so it hangs over by 18 on either side. Column and line
 * together put the centres 97 apart, which leaves 7 between titles; narrowing either makes them
 * overlap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  benefit: { width: 54, alignItems: 'center' },
  item: { minHeight: 28 },
  title: { width: 90, fontSize: textSize.body, lineHeight: 18 },
  divider: { width: 43, height: 1, marginTop: 11, backgroundColor: color },
  badge: {
    width: 23,
    height: 23,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: color,
  },
  check: { width: 10, height: 10 },
});
