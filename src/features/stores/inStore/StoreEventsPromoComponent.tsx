/*
 * Shows a heading with a thin rule and a carousel of pictures, each with a caption over a
 * gradient. Every card becomes a slide for `InStoreCarousel`: the product texts are switched off
 * and the caption is attached as `extraElement`, while `location` and `html` pass through and
 * decide where a press leads. The counter is drawn by the carousel, yet stands level with the
 * heading.
 */
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontFamilyDisplay, fontFamilyMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { LinearGradient } from '@/platform/gradient/LinearGradient';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { InStoreCarousel, type InStoreSlide } from './InStoreCarousel';

/**
 * Serves as the row's height and as the carousel's negative margin and its padding. The three must
 * stay equal: -35 lifts the carousel over the row, and 35 pushes its pictures back down below it.
 */
const TITLE_ROW_HEIGHT = 35;

export interface PromoCard extends Pick<InStoreSlide, 'id' | 'image' | 'images' | 'location' | 'html'> {
  title: string;
  subtitle: string;
}

interface Props {
  title: string;
  storeEventsPromosList: PromoCard[];
  contentColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The default applies when `color` is undefined, so captions fall back to the button label colour,
 * while the heading falls back to the primary text colour.
 */
function Caption({ card, color = palette.textButtonLabelPrimary }: { card: PromoCard; color?: string }) {
  return (
    <LinearGradient colors={[palette.fullTransparent, palette.transparentBlack]} style={styles.caption}>
      <LimitedText maxFontSizeMultiplier={maxGrowth.picture} style={[styles.cardTitle, { color }]}>
        {card.title}
      </LimitedText>
      <BrandText maxFontSizeMultiplier={maxGrowth.picture} style={[styles.cardSubtitle, { color }]}>
        {card.subtitle}
      </BrandText>
    </LinearGradient>
  );
}

/** A titled row of picture cards, with a page counter when there are several. */
export function StoreEventsPromoComponent({
  title,
  storeEventsPromosList,
  contentColor,
  containerStyle,
}: Props) {
  const color = contentColor ?? palette.textPrimary;
  // The slides hold caption elements, so they are rebuilt only when the list or the colour
  // changes. `contentColor` is passed rather than `color`; otherwise the caption would never reach
  // its own default.
  const slides = useMemo(
    () =>
      storeEventsPromosList.map((card) => ({
        ...card,
        hideTitle: true,
        hideBrand: true,
        hidePrice: true,
        extraElement: <Caption card={card} color={contentColor} />,
      })),
    [storeEventsPromosList, contentColor],
  );

  // `index` starts at zero, so the first of two cards reads 1/2. Passing this function is also
  // what makes `InStoreCarousel` stop hiding the indicator.
  const renderPageIndicator = (index: number, count: number) => (
    <BrandText style={[styles.counter, { color }]}>
      <Text style={styles.page}>{index + 1}</Text>/{count}
    </BrandText>
  );

  return (
    <View style={[styles.block, containerStyle]}>
      <View style={styles.titleRow}>
        <Text role="heading" style={[styles.title, { color }]}>
          {title}
        </Text>
        <View style={[styles.rule, { backgroundColor: contentColor ?? palette.bordersPrimary }]} />
      </View>
      <InStoreCarousel items={slides} style={styles.carousel} carouselProps={{ renderPageIndicator }} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingLeft: 20, marginBottom: 60 },
  titleRow: { height: TITLE_ROW_HEIGHT, gap: 6 },
  title: {
    fontFamily: fontFamilyMedium,
    fontSize: textSize.tiny,
    lineHeight: 14,
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
  rule: { height: 1, marginRight: 20, opacity: 0.5 },
  // Reaches up over the title row, where its counter stands.
  carousel: { marginTop: -TITLE_ROW_HEIGHT, paddingTop: TITLE_ROW_HEIGHT },
  counter: { position: 'absolute', top: 0, right: 15, fontSize: textSize.tiny, letterSpacing: 5 },
  page: { fontSize: textSize.body },
  caption: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    minHeight: 200,
    justifyContent: 'flex-end',
    paddingLeft: 25,
    paddingRight: 20,
    paddingBottom: 20,
  },
  cardTitle: { marginBottom: 20, fontFamily: fontFamilyDisplay, fontSize: textSize.greeting, lineHeight: 34 },
  cardSubtitle: { fontSize: textSize.label, letterSpacing: 1, textTransform: 'uppercase' },
});
