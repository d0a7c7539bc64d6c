/*
 * Turns a store record into the items of an accordion: opening hours, a note on the location and a
 * photo. `accordionData` picks the sections that the record has content for, and `StoreSections`
 * hands them to the accordion.
 */
import { compact } from 'es-toolkit/array/compact';
import { StyleSheet } from 'react-native';
import type { NormalizedStore } from '@/commerce/records/store';
import { AccordionComponent, type AccordionItem } from '@/components/Accordion/AccordionComponent';
import { HtmlText } from '@/components/HtmlText/HtmlText';
import { storeStyles } from '@/features/stores/storeStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { Image } from '@/platform/image/Image';

function htmlSection(title: string, html = ''): AccordionItem {
  return { title, renderDetailText: <HtmlText html={html} textStyle={storeStyles.text} /> };
}

/**
 * A missing field makes its `&&` yield a falsy value, which `compact` drops, so a store with a
 * photo alone gets one section. Spaces in the picture's address are escaped, "a b.jpg" becoming
 * "a%20b.jpg", while the rest of it is left as it is.
 */
const accordionData = ({ name, image, ...store }: NormalizedStore): AccordionItem[] =>
  compact([
    store.openHours && htmlSection(string(keys.stores.storeHours), store.openHoursHtml),
    store.locationDescription &&
      htmlSection(store.locationHeader || string(keys.stores.location), store.locationDescription),
    image && {
      title: string(keys.stores.gallery),
      renderDetailText: (
        <Image
          alt={name}
          source={{ uri: image.replaceAll(' ', '%20') }}
          contentFit="contain"
          style={styles.photo}
        />
      ),
    },
  ]);

/** The store's hours, notes and photo, each closed at first. */
export function StoreSections({ store }: { store: NormalizedStore }) {
  return (
    <AccordionComponent items={accordionData(store)} paddingHorizontal={20} contentStyle={styles.body} />
  );
}

const styles = StyleSheet.create({
  body: { paddingBottom: 30 },
  photo: { height: 300 },
});
