/*
 * Draws the page for products bought by amount and joins its parts to the state held in
 * useAmountPage. The hook supplies the kind, the chosen amount, the card form and the error; the
 * component lays them out in one scroll view, with a footer button below that calls back into the
 * hook. The two also meet in the scroll position: layout stores the top of the amount section in a
 * ref, and the hook asks to scroll there when it refuses an add. Apart from that, one animated
 * value fades the page in and lifts its content when it opens as an overlay.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { AccordionComponent } from '@/components/Accordion/AccordionComponent';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { usePageScroll } from '@/features/product/ProductPage/content/usePageScroll';
import { PDPFooterCta } from '@/features/product/ProductPage/footer/PDPFooterCta';
import { pdpStyles } from '@/features/product/ProductPage/pdpStyles';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import { AnimationDuration } from '@/foundation/constants/timing';
import { FormScrollView } from '@/foundation/forms/FormScrollView';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { keys, string } from '@/foundation/i18n/i18n';
import { timeTo } from '@/foundation/theme/animations/timeTo';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { Image } from '@/platform/image/Image';
import { BalancedText } from '@/platform/text/BalancedText';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { getAccordionItems } from './amountRules';
import { CustomAmountComponent } from './CustomAmountComponent';
import { GCPDPFooterCta } from './GCPDPFooterCta';
import { GiftCardForm } from './GiftCardForm';
import { BalanceLine, BalanceLink, GiftCardTabs, TermsLine } from './giftCardParts';
import { useAmountPage } from './useAmountPage';

const IMAGE_HEIGHT = 470;
/**
 * Turns entrance progress into a vertical offset: at 0 the content sits 40 points low, at 0.5 it
 * is 20 points low, and at 1 it is in place.
 */
const RISE = { inputRange: [0, 1], outputRange: [40, 0] };

/** In the overlay the page fades in over the picture that flew to the top, which can then go. */
function useAnimateHeader({ fromAnimatedScreen, onImagesLoaded }: PDPComponentProps) {
  // Outside the overlay progress starts at 1, because the effect below then returns early and
  // nothing else would make the page visible.
  const progress = useAnimatedValue(fromAnimatedScreen ? 0 : 1);
  // Kept out of the effect's dependencies, so a parent that passes a new callback on each render
  // does not restart the entrance.
  const finish = useEffectEvent(() => onImagesLoaded?.());

  useEffect(() => {
    if (!fromAnimatedScreen) return;
    const entrance = timeTo(progress, 1, AnimationDuration.Medium);
    // An animation that was stopped reports finished as false, so the callback runs only after a
    // complete fade and not when the page closes halfway.
    entrance.start(({ finished }) => finished && finish());
    return () => entrance.stop();
  }, [fromAnimatedScreen, progress]);

  return progress;
}

/** The page of what is bought by amount: gift cards and donations. */
export function PDPAmountComponent(props: PDPComponentProps) {
  // One height serves both the picture and usePageScroll, so the scroll logic works with the size
  // that is really drawn.
  const { originalProduct: product, imageHeight = IMAGE_HEIGHT } = props;
  const entrance = useAnimateHeader(props);
  const scroll = usePageScroll(imageHeight);
  // A ref rather than state, as a new measurement needs no render. It is 0 until the first layout.
  const amountTop = useRef(0);
  // The ref is read when the callback runs, so a scroll goes to the latest measured position and
  // not to the one known at this render.
  const page = useAmountPage(props, () => scroll.scrollToSection(amountTop.current));

  const { kind, choice } = page;
  // Since kind is a constant, testing isCard also narrows it to the two card types, which
  // GiftCardTabs needs for its active prop.
  const isCard = kind !== 'donation';
  // Takes the ends of the list as they stand, without sorting: amounts 25, 50 and 100 give a range
  // from 25 to 100. An empty list leaves both undefined, and the range line is then not drawn.
  const [from, to] = [choice.amounts[0]?.label, choice.amounts.at(-1)?.label];
  // Both footers take these same props, so a press follows one path whether a card or a donation
  // is bought.
  const button = { isAddingToCart: page.isAddingToCart, onClickCta: page.handleAddToBagPress };

  return (
    <Animated.View style={[pdpStyles.rootWrapper, { opacity: entrance }]}>
      <FormScrollView
        ref={scroll.frame}
        coveredTop={scroll.barHeight}
        bounces={false}
        contentInsetAdjustmentBehavior="never"
        automaticallyAdjustKeyboardInsets
        scrollEventThrottle={16}
        onScroll={props.onScrollEvent}
      >
        <Image source={page.image} contentFit="cover" style={[styles.image, { height: imageHeight }]} />
        <Animated.View style={{ transform: [{ translateY: entrance.interpolate(RISE) }] }}>
          <View style={pdpStyles.topDescriptionContainer}>
            {!!product.brand && <Text style={pdpStyles.headerBrand}>{capitalizeWords(product.brand)}</Text>}
            <BalancedText role="heading" style={pdpStyles.headerTitle}>
              {product.title}
            </BalancedText>
            {!!from && <Text style={styles.range}>{string(keys.giftCard.available, { from, to })}</Text>}
            {isCard && <BalanceLine />}
          </View>
          {isCard && <GiftCardTabs active={kind} onSelect={page.handleSelectTab} />}
          <View
            onLayout={({ nativeEvent }) => {
              // The value is relative to the animated block under the picture, not to the top of
              // the scroll content. Layout ignores transforms, so the entrance offset does not
              // change it.
              amountTop.current = nativeEvent.layout.y;
            }}
            style={styles.amountSection}
          >
            {!!page.pageError && (
              <TextInputError
                errorsMessage={page.pageError}
                errorContainerStyle={styles.error}
                errorMessageStyle={styles.errorMessage}
              />
            )}
            <CustomAmountComponent choice={choice} />
            {isCard && <GiftCardForm {...page.gift} />}
            {isCard && <TermsLine />}
            <AccordionComponent
              items={getAccordionItems(kind, product)}
              paddingHorizontal={0}
              productDescriptionStyle={styles.details}
              style={styles.accordion}
            />
            {isCard && <BalanceLink />}
          </View>
        </Animated.View>
      </FormScrollView>
      {isCard ? (
        <GCPDPFooterCta {...button} selectedCardType={kind} selectedPrice={choice.chosen?.value} />
      ) : (
        <PDPFooterCta {...button} selectedProduct={product} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  image: { width: '100%', backgroundColor: palette.imageBackground },
  range: fontStyle('small', { marginTop: 8, fontSize: textSize.body, lineHeight: 18 }),
  amountSection: { paddingHorizontal: 20, paddingBottom: 40 },
  error: { justifyContent: 'center', marginTop: 0, marginBottom: 12 },
  errorMessage: { textAlign: 'center' },
  details: fontStyle('small', { paddingBottom: 24, fontSize: textSize.body, lineHeight: 21 }),
  accordion: { marginTop: 28 },
});
