/*
 * Draws a placeholder for a product page, with blocks where the picture, heading, options and
 * cards will stand. The shapes are computed once, when the module loads, by small helpers that
 * work from `SCREEN_WIDTH`, and are then handed to `ProductContentLoader` together with a height.
 * Text that does not depend on the product, such as the service information and the carousel
 * titles, is already drawn for real. A change to a shape usually calls for a matching change to
 * the `contentHeight` of its loader.
 */
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { offersLiveChat } from '@/features/orders/liveChat';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { getCenterPosition } from '@/foundation/utils/getCenterPosition';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { BalancedText } from '@/platform/text/BalancedText';
import { ProductContentLoader, type Shape } from '@/qvcomponents/ProductContentLoader';

/**
 * Positions count from the top left corner of the loader that gets the shape, so each list below
 * starts again from 0.
 */
const bar = (left: number, top: number, width: number, height: number): Shape => ({
  left,
  top,
  width,
  height,
});
const centred = (top: number, width: number, height: number) =>
  bar(getCenterPosition(width), top, width, height);
/**
 * `x` is the circle's centre, and all circles share the centre line at 37.5, so large and small
 * ones align. For x = 114 and radius 31.5 the box starts at 82.5, 6 from the top, and is 63 wide.
 */
const swatch = (x: number, radius: number): Shape => ({
  ...bar(x - radius, 37.5 - radius, radius * 2, radius * 2),
  borderRadius: radius,
});
/**
 * A square with three bars beneath it. The last bar ends at 310 + 10 = 320, which is the height
 * given to the carousel's loader.
 */
const card = (x: number) => [
  bar(x, 0, 249, 249),
  bar(x, 269, 99, 11),
  bar(x, 290, 99, 10),
  bar(x, 310, 99, 10),
];

const HERO = [bar(0, 0, SCREEN_WIDTH, SCREEN_WIDTH)];
const HEADING = [
  centred(0, 99, 10),
  centred(14, 181, 19),
  centred(44, 99, 13),
  centred(72, 297, 10),
  centred(97, 99, 15),
];
/**
 * The padding of `styles.content` leaves a width of SCREEN_WIDTH - 40. The third bar starts at
 * SCREEN_WIDTH - 139 and is 99 wide, so it ends exactly at that right edge.
 */
const OPTION_TITLES = [bar(0, 0, 139, 10), bar(0, 15, 111, 10), bar(SCREEN_WIDTH - 139, 0, 99, 10)];
/**
 * The smaller circles stand 78 apart and are 63 wide, which leaves gaps of 15. The row has a fixed
 * width, and `styles.content` cuts off what reaches past a narrow screen.
 */
const SWATCHES = [
  swatch(37.5, 37.5),
  ...[114, 192, 270, 348].map((x) => swatch(x, 31.5)),
  bar(0, 100, 297, 10),
];
/**
 * Two boxes of 64 with a gap of 12 fill the loader's height: 76 + 64 = 140.
 */
const CHOSEN_OPTIONS = [0, 76].map((top) => bar(0, top, SCREEN_WIDTH - 40, 64));
/**
 * Used both as the background of the accordion block and as the `foregroundColor` of its loaders,
 * so the two stay equal.
 */
const ACCORDIONS_GROUND = '#E5E1DD';
/**
 * Centred in a row of 80: 32.5 above, 15 for the bar and 32.5 below.
 */
const ACCORDION_TITLE = [bar(0, 32.5, 110, 15)];
/**
 * The second card starts 15 after the first one ends at 249. Together they reach 513, and
 * `styles.carousels` hides whatever does not fit.
 */
const CARDS = [0, 264].flatMap(card);

/**
 * Both buttons depend on whether their service is offered. They are drawn disabled, so they take
 * up their place but cannot be pressed while the product loads.
 */
function ServiceInformation() {
  return (
    <View style={styles.service}>
      <BrandText style={styles.shipping}>{string(keys.pdp.fastAndFreeShippingDelivery)}</BrandText>
      <BalancedText style={styles.title}>{string(keys.pdp.homeServiceInfo.title)}</BalancedText>
      <BalancedText style={styles.description}>{string(keys.pdp.homeServiceInfo.description)}</BalancedText>
      {featureEnabled(Features.BOOK_AN_APPOINTMENT) && (
        <CTAButton disabled type={CTAButtonTypes.secondary} text={string(keys.pdp.moreInfo.appointment)} />
      )}
      {offersLiveChat() && (
        <CTAButton disabled type={CTAButtonTypes.secondary} text={string(keys.pdp.startChat)} />
      )}
    </View>
  );
}

/** The outline of a home-goods page, shown while its product loads. */
export function PDPGhost() {
  // The hero lies outside the padded content, so it spans the full width, and turning off the
  // inset adjustment keeps iOS from pushing it down. The carousel titles double as React keys, so
  // they have to differ from each other.
  return (
    <ScrollView testID="product-ghost" aria-busy contentInsetAdjustmentBehavior="never">
      <ProductContentLoader contentHeight={SCREEN_WIDTH} shapes={HERO} />
      <View style={styles.content}>
        <ProductContentLoader contentHeight={135} shapes={HEADING} style={styles.heading} />
        <ProductContentLoader contentHeight={50} shapes={OPTION_TITLES} />
        <ProductContentLoader contentHeight={110} shapes={SWATCHES} />
        <ProductContentLoader contentHeight={140} shapes={CHOSEN_OPTIONS} />
        <ServiceInformation />
      </View>
      <View style={styles.accordions}>
        {[0, 1, 2].map((row) => (
          <ProductContentLoader
            key={row}
            contentHeight={80}
            shapes={ACCORDION_TITLE}
            foregroundColor={ACCORDIONS_GROUND}
            style={styles.accordion}
          />
        ))}
      </View>
      <View style={styles.carousels}>
        {[string(keys.pdp.completeTheSpace), string(keys.productCarousel.youMayAlsoLike)].map((title) => (
          <View key={title} style={styles.carousel}>
            <BalancedText style={styles.title}>{title}</BalancedText>
            <ProductContentLoader contentHeight={320} shapes={CARDS} />
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 25, paddingHorizontal: 20, paddingVertical: 15, overflow: 'hidden' },
  heading: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: palette.separatorPrimary },
  service: { gap: 16, paddingHorizontal: 20, paddingBottom: 40 },
  shipping: { marginBottom: 16, fontSize: textSize.small, letterSpacing: 1, textAlign: 'center' },
  title: fontStyle('large', { letterSpacing: 0, textAlign: 'center' }),
  description: fontStyle('small', { fontSize: textSize.body, lineHeight: 20, textAlign: 'center' }),
  accordions: {
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: palette.separatorPrimary,
    backgroundColor: ACCORDIONS_GROUND,
  },
  accordion: { borderBottomWidth: 1, borderColor: palette.separatorPrimary },
  carousels: { paddingHorizontal: 20, paddingBottom: 75, overflow: 'hidden' },
  carousel: { gap: 20, marginTop: 50 },
});
