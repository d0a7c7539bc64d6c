/*
 * Draws a panel of recommended products: a title, an invitation to take or update the quiz, tabs
 * for the divisions and a carousel of one division. The products arrive already grouped from
 * useStyleQuizProducts; the chosen tab picks one group, getSlides turns it into slides and
 * GrowCarousel draws them. A tap on a slide opens the product's page, while the button from
 * useSlideBag adds to the bag and then opens the modal at the foot of the panel. Until that adding
 * ends, the tabs and the slides take no touches.
 */
import { useMemo, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { NotOfferedError } from '@/commerce/common/NotOfferedError';
import { Spinner } from '@/components/Loading/Spinner';
import { GROW_SLIDE_HEIGHT, GrowCarousel } from '@/features/engagement/carousels/GrowCarousel';
import { Indicators } from '@/features/engagement/carousels/indicators/types';
import type { CarouselOptions, CarouselProps } from '@/features/engagement/carousels/types';
import { AddedToCartModal } from '@/features/tiles/AddedToCart/AddedToCartModal';
import { STYLE_QUIZ_CAROUSEL_ID } from '@/foundation/constants/engagement';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { toProduct } from '@/foundation/destinations/product';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { RetryButton } from '@/foundation/navigation/RetryButton';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { pressedState } from '@/platform/utils/pressedState';
import { type DivisionGroup, getSlides } from './divisionGroups';
import { CreateMyStyle, UpdateMyStyle } from './Invitation';
import { useSlideBag } from './useSlideBag';
import { useStyleQuizProducts } from './useStyleQuizProducts';

const texts = keys.styleQuizProductsCarousel;

interface DivisionTabsProps {
  groups: DivisionGroup[];
  selected?: string;
  color: string;
  onSelect: (division: string) => void;
}

/**
 * The division is both the key and the label, so no two groups may share one. Every tab has a
 * bottom border of the same width, transparent on those not selected, so that the row does not
 * shift when the selection moves. Without a selected division, all tabs look faded.
 */
const DivisionTabs = ({ groups, selected, color, onSelect }: DivisionTabsProps) => (
  <View style={styles.tabs}>
    {groups.map(({ division }) => (
      <Pressable
        key={division}
        {...pressedState(division === selected)}
        role="button"
        hitSlop={HIT_SLOP}
        onPress={() => onSelect(division)}
        style={[styles.tab, division === selected ? { borderBottomColor: color } : styles.otherTab]}
      >
        <Text style={[styles.tabLabel, { color }]}>{division}</Text>
      </Pressable>
    ))}
  </View>
);

/** Products recommended from the shopper's style-quiz answers, a division at a time. */
export function StyleQuizProductsCarousel({ options }: Pick<CarouselProps, 'options'>) {
  // An empty colour counts as none. With `??` here instead, an empty text would get past the
  // fallback in the next line and reach the children as a colour.
  const headerColor = options?.headerColor || undefined;
  const color = headerColor ?? palette.textPrimary;
  const navigator = useNavigator();
  const { groups, hasAnswers, isLoading, failure, handleFetchStyleQuiz } = useStyleQuizProducts();
  // A NotOfferedError is the one failure that offers no retry, here or in the invitation, and it
  // shows its own explanation in place of the general text.
  const canRetry = failure !== undefined && !(failure instanceof NotOfferedError);
  const { isAdding, renderCarouselBagCTA, sheet } = useSlideBag();
  const [chosenDivision, handleSelectedCategory] = useState<string>();
  // The state holds the division's name and not its group, so the choice outlives a reload that
  // brings new groups. If the chosen division is no longer among them, the first one is shown:
  // with WOMEN and HOME left, a choice of MEN gives WOMEN. Without groups this is undefined.
  const shown = groups.find(({ division }) => division === chosenDivision) ?? groups[0];
  // The groups are memoized in the hook, so the slides stay the same array while only other state
  // changes, such as the start of adding to the bag.
  const slides = useMemo(() => shown && getSlides(shown), [shown]);

  // Kept as one object for as long as the header colour and the navigator are the same, so that a
  // redraw of the panel does not hand the carousel new options.
  const carouselOptions = useMemo(
    (): CarouselOptions => ({
      headerColor,
      pageIndicator: true,
      footerPagination: true,
      progressIndicator: Indicators.GROW,
      useAnimatedEngagementScreen: true,
      productFindingMethod: 'cross-sell',
      xSellType: 'Recommended',
      onPressItem: ({
        id,
        productColorValue: preselectedColorValue,
        productVariantId: preselectedVariantID,
      }) => {
        // A slide without an id ignores the tap. The slide's variant id is set only for a product
        // that is itself a variant; for others the page opens with at most a colour preselected.
        if (id) void navigator.open(...toProduct(id, { preselectedColorValue, preselectedVariantID }));
      },
    }),
    [headerColor, navigator],
  );

  // The order of the cases matters. Loading comes first, so a new fetch replaces even slides that
  // are already there with the spinner; the tabs stand outside this function and stay.
  function renderCategoriesItems() {
    if (isLoading) {
      return <Spinner color={color} style={styles.waiting} />;
    }
    // A failure takes this place only when there is no group to show. If earlier products are
    // still held, they stay in view, and a shopper with answers can still retry from the
    // invitation above.
    if (failure !== undefined && !shown) {
      return (
        <View style={styles.failure}>
          <AlertText style={[styles.failureText, { color }]}>
            {canRetry ? string(texts.somethingWrong) : explainFailure(failure)}
          </AlertText>
          {/* A member's stands above, in place of the quiz. */}
          {canRetry && !hasAnswers && <RetryButton onPress={handleFetchStyleQuiz} />}
        </View>
      );
    }
    // A group is never empty, but its slides can be, since products without a picture are dropped.
    // Then nothing is drawn under the tabs.
    return shown && slides?.length ? (
      <GrowCarousel
        id={STYLE_QUIZ_CAROUSEL_ID}
        items={slides}
        selectedCategory={shown.division}
        renderCustomContent={renderCarouselBagCTA}
        containerStyle={styles.carousel}
        options={carouselOptions}
      />
    ) : null;
  }

  return (
    <View testID="todays-edit" style={styles.panel}>
      <View style={styles.top}>
        <Text role="heading" style={[styles.title, { color }]}>
          {string(texts.title)}
        </Text>
        {hasAnswers ? (
          <UpdateMyStyle color={headerColor} onRetry={canRetry ? handleFetchStyleQuiz : undefined} />
        ) : (
          <CreateMyStyle color={headerColor} />
        )}
        <View style={[styles.separator, { backgroundColor: color }]} />
      </View>
      <View style={isAdding && styles.inert}>
        {groups.length > 1 ? (
          <DivisionTabs
            groups={groups}
            selected={shown?.division}
            color={color}
            onSelect={handleSelectedCategory}
          />
        ) : null}
        {renderCategoriesItems()}
      </View>
      <AddedToCartModal {...sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginVertical: 20 },
  top: { gap: 10, marginHorizontal: 20, marginBottom: 22 },
  title: { fontFamily: fontFamilyDisplay, fontSize: textSize.pageTitle, lineHeight: 32 },
  separator: { height: 1, marginTop: 6, opacity: 0.5 },
  inert: { pointerEvents: 'none' },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 24, marginBottom: 22 },
  tab: { paddingBottom: 2, borderBottomWidth: 1 },
  otherTab: { opacity: 0.5, borderBottomColor: palette.fullTransparent },
  tabLabel: { fontFamily: fontFamilyDisplay, fontSize: 17.5, lineHeight: 26 },
  // As high as the slides, so that what lies below does not jump when they come.
  waiting: { height: GROW_SLIDE_HEIGHT },
  failure: { width: '60%', gap: 20, alignSelf: 'center', marginVertical: 60 },
  failureText: {
    fontFamily: fontText,
    fontSize: textSize.base,
    lineHeight: 21,
    textAlign: 'center',
  },
  carousel: { marginBottom: 20 },
});
