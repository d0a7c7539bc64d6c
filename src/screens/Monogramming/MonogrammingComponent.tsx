/*
 * Draws the monogram form: item checkboxes, the option pickers, the initials field and a fixed
 * Apply button. The state and the submit logic live in useMonogram, and this code passes its
 * values and callbacks down to the parts. Taps go back through those callbacks, which rerender the
 * form with new ticks, choices or limits. The guides open in a modal and leave the form's state
 * alone.
 */
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { TextLink } from '@/components/TextLink/TextLink';
import type { MonogrammingRouteData } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { pdpFooterCtaStyles } from '@/foundation/theme/styles/pdpFooterCtaStyles';
import { textSize } from '@/foundation/theme/textSize';
import { useModals } from '@/framework/modals/useModals';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { BalancedText } from '@/platform/text/BalancedText';
import { MonogrammingGuideModal } from './MonogrammingGuideModal';
import { getApplyText, getItemLabel } from './monogramRules';
import { MonogrammingEmbroidery, MonogrammingEmbroideryColor, MonogrammingPlacement } from './optionPickers';
import { Section } from './Section';
import { useMonogram } from './useMonogram';

const texts = keys.monogramming;

/**
 * Taken from the hook's return value, so a change there reaches these props without a second
 * definition to keep in step.
 */
type Monogram = ReturnType<typeof useMonogram>;

/**
 * Shows a checkbox for each selected variant and holds no state itself: ticks are read from the
 * monogram and sent back through toggleItem.
 */
function MonogrammingProductVariants({
  page,
  monogram,
}: {
  page: MonogrammingRouteData;
  monogram: Monogram;
}) {
  const { selectedVariants } = page;
  // The same label is shown and worked into the spoken name. Two or more items share the row in
  // halves, while a single one keeps its natural width. The error sits under the checkboxes, which
  // is why a failed Apply scrolls to the top.
  return (
    <Section title={string(texts.products)}>
      <View style={styles.items}>
        {selectedVariants.map((variant) => {
          const label = getItemLabel(variant, page);
          return (
            <Checkbox
              key={variant.id}
              label={label}
              accessibilityLabel={string(keys.accessibilityLabels.productMonogramCheckbox, { value: label })}
              checked={monogram.tickedIds.includes(variant.id)}
              onPress={() => monogram.toggleItem(variant.id)}
              style={selectedVariants.length > 1 && styles.halfWidth}
            />
          );
        })}
      </View>
      {monogram.showErrorMessage && (
        <TextInputError errorsMessage={string(texts.selectProductError)} errorContainerStyle={styles.error} />
      )}
    </Section>
  );
}

export function MonogrammingComponent(page: MonogrammingRouteData) {
  // The template id decides whether the placement section offers a guide: without one, it gets no
  // openGuide and shows no link.
  const { c_monogramTooltipTemplate: templateId, currencyCode } = page.productData;
  const monogram = useMonogram(page);
  const { form, color, placement, style } = monogram;
  const { showModal } = useModals();

  // Binds the form's initials value, its error and its handlers to the input's props.
  const initials = formikField(form, 'initials');
  // Not while they are typed: Android's keyboard would add its letters to the rewritten ones.
  function capitalizeInitials() {
    // The input's onBlur is replaced by this function, so the field's own blur handler must be
    // called here as well, or the form would never learn that the field was visited.
    void form.setFieldValue('initials', initials.value.toUpperCase());
    initials.onBlur();
  }

  const openGuide = (placementTemplateId?: string) =>
    void showModal(MonogrammingGuideModal, { placementTemplateId });

  // A picker is undefined when the product lacks that option or has no values for it, and its
  // section is then left out. The ref lets useMonogram scroll to whatever needs attention. With
  // taps persisted as handled, a checkbox or choice responds to the first press while the keyboard
  // is open. Apply stands outside the scroll view, so it stays in sight. The length limit and the
  // rule text follow the active style.
  return (
    <>
      <ScrollView ref={monogram.frame} keyboardShouldPersistTaps="handled">
        <MonogrammingProductVariants page={page} monogram={monogram} />
        {color && <MonogrammingEmbroideryColor {...color} />}
        {placement && (
          <MonogrammingPlacement
            {...placement}
            openGuide={templateId ? () => openGuide(templateId) : undefined}
          />
        )}
        {style && <MonogrammingEmbroidery {...style} />}
        <Section
          title={string(texts.embroideryStyle)}
          beside={<TextLink text={string(texts.howToMonogram)} onPress={openGuide} />}
        >
          <View style={styles.initials}>
            <FormTextInput
              {...initials}
              kind="initials"
              onBlur={capitalizeInitials}
              title={string(keys.inputTitles.enterText)}
              required
              autoCorrect={false}
              autoCapitalize="characters"
              returnKeyType="done"
              maxLength={monogram.maxInitialsLength}
            />
            <BalancedText style={styles.rule}>{monogram.initialsRule}</BalancedText>
            <BalancedText style={styles.note}>{string(texts.initialsFieldNote)}</BalancedText>
          </View>
        </Section>
      </ScrollView>
      <View style={pdpFooterCtaStyles.container}>
        <CTAButton
          text={getApplyText(monogram.tickedIds.length, currencyCode)}
          handleOnPress={monogram.handleClickApply}
        />
      </View>
    </>
  );
}

/**
 * The halfWidth padding keeps a long label clear of the item beside it, since the wrapping row has
 * no gap of its own.
 */
const styles = StyleSheet.create({
  items: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20 },
  halfWidth: { width: '50%', paddingRight: 10 },
  error: { justifyContent: 'center', marginTop: 0 },
  initials: { paddingHorizontal: 20 },
  rule: fontStyle('small', { fontSize: textSize.body, lineHeight: 18, textAlign: 'center' }),
  note: fontStyle('small', { marginTop: 8, textAlign: 'center', color: palette.textSecondary }),
});
