/*
 * Shows the style quiz section in one of three forms: nothing at all, an invitation to take the
 * quiz, or the shopper's personal pills. The customer id, the stored answers and the presence of a
 * quiz opener decide which. A pill press builds the full next selection and sends it through
 * applySelectedFilters. The quiz link opens the quiz for a signed-in shopper, whose new answers
 * then clear the personal picks, and the login bar for anyone else.
 */
import { omit } from 'es-toolkit/object/omit';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import {
  filterByStyleQuizRefinementAnalyticsEvent,
  shopMyStyleFilterEditStyleQuizAnalyticsEvent,
  shopMyStyleFilterTakeStyleQuizAnalyticsEvent,
} from '@/analytics/events/listing';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { SelectedRefinements } from '@/commerce/records/listing';
import type { RefinementData } from '@/commerce/styleQuiz/types';
import { SelectionAccordion } from '@/components/Accordion/SelectionAccordion';
import { OptionPillButton } from '@/components/OptionPills/OptionPillButton';
import { OptionPillButtonContainer } from '@/components/OptionPills/OptionPillButtonContainer';
import { TextLink } from '@/components/TextLink/TextLink';
import { useLoginBar } from '@/features/styleQuiz/useLoginBar';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { MY_BRANDS_REFINEMENT_ID, MY_STYLE_REFINEMENT_ID } from '@/foundation/constants/refinements';
import { useDebouncedOpening } from '@/foundation/hooks/useDebouncedOpening';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { isIos } from '@/foundation/utils/os';
import type { StyleQuizOpeners } from '@/screens/ProductIndex/filters/modal/types';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId, getStyleQuizPreferences } from '@/state/selectors/account';
import type { StyledListing } from './types';
import { useShopYourStyleRefinements } from './useShopYourStyleRefinements';

const LINK_DEBOUNCE_MS = isIos ? 500 : 700;
/**
 * Treated as a pair: both count towards the section's title, and both are cleared after the quiz.
 */
const PERSONAL_IDS = [MY_STYLE_REFINEMENT_ID, MY_BRANDS_REFINEMENT_ID];

interface Props extends StyledListing, StyleQuizOpeners {
  accordionOpened?: boolean;
  /** A change is being applied. */
  loadingFilterDetails: boolean;
  /**
   * Takes the whole next selection, with the refinements that this section does not touch.
   */
  applySelectedFilters: (refinements: SelectedRefinements) => void;
}

/**
 * Each pill stands for a whole refinement, so a press sets or removes all of its values together.
 * That is why the pill's own value stays empty and the handler works from the record instead.
 */
function PersonalPills({
  offers,
  ...props
}: Props & { offers: ReturnType<typeof useShopYourStyleRefinements> }) {
  const { selectedFilters, productsTotalCount, loadingFilterDetails, applySelectedFilters } = props;
  const isSelected = (id: string) => Boolean(selectedFilters[id]?.length);

  // Chooses the number beside a pill. Brands keep their record's count. With a listing total of
  // 42, a myStyleCountValue of 57 and a record count of 60, the style pill reads 42 when selected
  // and settled, 57 when unselected or while a change is being applied, and 60 if there is no 57
  // to fall back on.
  function getRefinementCount({ id, count }: RefinementData): number {
    if (id !== MY_STYLE_REFINEMENT_ID) return count;
    // The total describes the listing, so it fits this pill only when the style filter is part of
    // what was listed. During a change it may still belong to the earlier selection.
    const listed = isSelected(id) && !loadingFilterDetails ? productsTotalCount : undefined;
    // The nullish operator lets a real count of 0 stand, where a plain "or" would pass over it.
    return listed ?? offers.myStyleCountValue ?? count;
  }

  function renderRefinementCount(record: RefinementData) {
    // While counting, the number is made transparent and not removed, so the cell keeps its width
    // and the pill does not jump when the spinner comes and goes.
    const isCounting = record.id === MY_STYLE_REFINEMENT_ID && offers.myStyleCountLoading;
    return (
      <View style={styles.countCell}>
        <Text style={[styles.count, isCounting && styles.hidden]}>({getRefinementCount(record)})</Text>
        {isCounting ? (
          <ActivityIndicator aria-hidden color={palette.textPrimary} style={styles.spinner} />
        ) : null}
      </View>
    );
  }

  function onSelectFilter({ id, values }: RefinementData) {
    void filterByStyleQuizRefinementAnalyticsEvent();
    // Deselecting removes the key itself, since the section's title count looks for the key and
    // would still count an empty list. Selecting replaces the held values with those of the
    // record.
    applySelectedFilters(isSelected(id) ? omit(selectedFilters, [id]) : { ...selectedFilters, [id]: values });
  }

  return (
    <OptionPillButtonContainer multiline>
      {offers.shopYourStyleRefinements.map((record) => (
        <OptionPillButton
          key={record.id}
          value=""
          title={record.title}
          isSelected={isSelected(record.id)}
          accessibilityRole="checkbox"
          accessibilityLabel={string(keys.accessibilityLabels.filterRefinement, { value: record.title })}
          renderCount={() => renderRefinementCount(record)}
          handlePressPill={() => onSelectFilter(record)}
        />
      ))}
    </OptionPillButtonContainer>
  );
}

/** The filter modal's section of filters from the style quiz, or its invitation to take the quiz. */
export function ShopYourStyleFilterItem(props: Props) {
  const { selectedFilters } = props;
  const customerId = useAppSelector(getCustomerId);
  const answers = useAppSelector(getStyleQuizPreferences);
  const offers = useShopYourStyleRefinements(props, answers);
  // Counts refinements and not values: five styles and two brands give 2.
  const selectedCount = PERSONAL_IDS.filter((id) => id in selectedFilters).length;
  const { loginBar, openLoginBar } = useLoginBar({
    title: string(keys.account.loginBar.title),
    subTitle: string(keys.account.loginBar.subtitle),
    openSignInModal: props.openSignInModal,
    openJoinNowModal: props.openJoinNowModal,
  });

  /** Picks that were made from the earlier answers go with them. */
  function resetSelectedShopYourStyleFilters({ c_vorerozivoroStyleQuiz }: CustomerAccount) {
    // A completed quiz without answers on the account changes nothing, and with no personal pick
    // there is nothing to clear, which spares the listing an update. Other refinements, such as a
    // size, are kept.
    if (c_vorerozivoroStyleQuiz && selectedCount > 0)
      props.applySelectedFilters(omit(selectedFilters, PERSONAL_IDS));
  }

  // Callers pass the analytics function itself, so the event is sent when the opening runs and not
  // while rendering. It is sent before the customer check, so a press that only leads to the login
  // bar is reported too.
  const onPressLink = useDebouncedOpening((report: () => Promise<unknown>) => {
    void report();
    if (customerId) props.showStyleQuizModal?.(resetSelectedShopYourStyleFilters);
    else openLoginBar();
  }, LINK_DEBOUNCE_MS);

  // Both are needed: answers without a customer id still lead to the invitation.
  const hasAnswers = Boolean(customerId && answers);
  // Without answers the section could only invite to the quiz, so it disappears where no quiz can
  // be opened. With answers it stays even then, as the pills work without the quiz, and just the
  // edit link is left out.
  if (!hasAnswers && !props.showStyleQuizModal) return null;

  // The login bar sits beside the accordion and not inside it, so it does not depend on the
  // section being unfolded.
  return (
    <>
      <SelectionAccordion
        title={string(keys.plp.myStylePreferences)}
        titleCount={selectedCount}
        initialState={props.accordionOpened ? 'open' : 'closed'}
      >
        {hasAnswers ? (
          <>
            <Text style={styles.note}>{string(keys.plp.styleQuizNoteStart)}</Text>
            <View style={styles.editRow}>
              {props.showStyleQuizModal ? (
                <>
                  <Text style={styles.note}>{string(keys.plp.styleQuizNoteEnd)}</Text>
                  <Pressable
                    role="button"
                    aria-label={string(keys.accessibilityLabels.editStyleQuiz)}
                    hitSlop={HIT_SLOP}
                    onPress={() => onPressLink(shopMyStyleFilterEditStyleQuizAnalyticsEvent)}
                  >
                    <Text style={[styles.note, styles.underlined]}>{string(keys.plp.here)}</Text>
                  </Pressable>
                </>
              ) : null}
            </View>
            {offers.shopYourStyleRefinements.length > 0 ? <PersonalPills {...props} offers={offers} /> : null}
          </>
        ) : (
          <>
            <Text style={styles.note}>{string(keys.plp.takeStyleQuizNote)}</Text>
            <TextLink
              text={string(keys.plp.takeStyleQuiz)}
              onPress={() => onPressLink(shopMyStyleFilterTakeStyleQuizAnalyticsEvent)}
              style={styles.takeQuiz}
            />
          </>
        )}
      </SelectionAccordion>
      {loginBar}
    </>
  );
}

/**
 * The spinner fills countCell without taking part in its layout, so the hidden number alone sets
 * the size of the cell.
 */
const styles = StyleSheet.create({
  note: fontStyle('small', { fontSize: textSize.label, lineHeight: 20, letterSpacing: 0 }),
  editRow: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: 20 },
  underlined: { textDecorationLine: 'underline' },
  takeQuiz: { alignSelf: 'flex-start', marginTop: 12, marginBottom: 26 },
  countCell: { marginLeft: 4 },
  count: fontStyle('small', { fontSize: textSize.fine, letterSpacing: 0, color: palette.textSecondary }),
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, transform: [{ scale: 0.6 }] },
});
