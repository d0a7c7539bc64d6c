/*
 * Draws a collapsible panel of store pick-up information. Every visit to the render translates the
 * texts afresh through `string`, and `Section` lays out each titled block the same way. The blocks
 * follow a fixed order, with the store's hours last and only when the caller passes them. Nothing
 * here holds state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Accordion } from '@/components/Accordion/Accordion';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';

const texts = keys.pickUpStoreInfo;
/**
 * The bullets appear in this order, joined by line breaks into the body of the first section.
 * These are keys, not texts, so translation waits until the render.
 */
const RULES = [texts.descList1, texts.descList2, texts.descList3, texts.descList4];

function Section({ title, body }: { title: string; body: string }) {
  return (
    <View style={styles.section}>
      <Text style={checkoutStyles.strong}>{title}</Text>
      <Text style={checkoutStyles.small}>{body}</Text>
    </View>
  );
}

/**
 * `openHours` that is undefined or empty leaves out the separator together with the hours. The
 * `!!` matters for the empty string: React Native takes no bare string outside a `Text`, while
 * `false` renders nothing.
 */
export function PickUpStoreInfoAccordion({ openHours }: { openHours?: string }) {
  return (
    <Accordion
      title={
        <Text style={[checkoutStyles.small, checkoutStyles.link]}>
          {string(keys.checkout.storeInformation)}
        </Text>
      }
      iconFormat="arrow"
      arrowIconStyle={styles.arrow}
      paddingHorizontal={0}
      style={styles.accordion}
      titleTouchStyle={styles.title}
    >
      <Section title={string(texts.title1)} body={RULES.map((rule) => `• ${string(rule)}`).join('\n')} />
      <Section title={string(texts.title2)} body={string(texts.desc2)} />
      <Section title={string(texts.title3)} body={string(texts.desc3)} />
      {!!openHours && (
        <>
          <View style={styles.separator} />
          <Section title={string(keys.stores.storeHours)} body={openHours.trim()} />
        </>
      )}
    </Accordion>
  );
}

const styles = StyleSheet.create({
  accordion: { borderBottomWidth: 0 },
  title: { minHeight: 44 },
  arrow: { width: 10, height: 10 },
  section: { gap: 4, marginBottom: 14 },
  // iOS dashes a border only when it runs all the way round.
  separator: {
    marginBottom: 14,
    borderWidth: 0.5,
    borderStyle: 'dashed',
    borderColor: palette.separatorPrimary,
  },
});
