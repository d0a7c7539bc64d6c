/*
 * Maps each item to a kit accordion and returns them as siblings without a view round them, so the
 * parent lays them out. The image format and the two arrows are defaults: they stand before the
 * spread icon options, which can replace them. The props after that spread cannot be changed
 * through it. Each section gets its own `state` and content from its item.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Accordion } from '@/qvcomponents/Accordion/Accordion';
import type { AccordionIconOptions } from '@/qvcomponents/Accordion/AccordionIcon';

export interface AccordionItem {
  title: string;
  content: ReactNode;
  /**
   * Set for each item, so one section can start open beside closed ones.
   */
  state?: 'open' | 'closed';
}

interface CartItemAccordionProps extends AccordionIconOptions {
  accordionItems: AccordionItem[];
  /** Stands, as written, in place of every item's title. */
  accordionTitleText?: string;
  accordionTitleStyle?: StyleProp<TextStyle>;
  /**
   * 'row' adds no style, so it looks the same as leaving this out.
   */
  accordionTitleLayout?: 'row' | 'reverse-row';
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleTouchStyle?: StyleProp<ViewStyle>;
  accordionContainerStyle?: StyleProp<ViewStyle>;
  accordionOpenContainerStyle?: StyleProp<ViewStyle>;
}

/** Collapsible sections with upper-case titles, each opened and closed on its own. */
export function CartItemAccordion({
  accordionItems,
  accordionTitleText,
  accordionTitleStyle,
  accordionTitleLayout,
  titleContainerStyle,
  titleTouchStyle,
  accordionContainerStyle,
  accordionOpenContainerStyle,
  ...iconOptions
}: CartItemAccordionProps) {
  // A title may change while its section is open, so a section is known by its place.
  const sections = accordionItems.map((item, place) => ({ ...item, place }));

  // With 'Details' as `accordionTitleText`, every section reads "Details" in just that case.
  // Without it, an item titled 'Care' is drawn as "CARE".
  return sections.map(({ place, title, content, state }) => (
    <Accordion
      key={place}
      iconFormat="image"
      openIconImage={assetsImages.accordionArrowUp}
      closedIconImage={assetsImages.accordionArrow}
      {...iconOptions}
      state={state}
      content={content}
      title={
        <BrandText style={[styles.title, !accordionTitleText && styles.upperCase, accordionTitleStyle]}>
          {accordionTitleText ?? title}
        </BrandText>
      }
      paddingHorizontal={20}
      style={[styles.section, accordionContainerStyle]}
      openStyle={accordionOpenContainerStyle}
      titleTouchStyle={[styles.touch, titleTouchStyle]}
      titleContainerStyle={[accordionTitleLayout === 'reverse-row' && styles.reversed, titleContainerStyle]}
    />
  ));
}

/**
 * A section draws only its top line, so neighbours are parted by one line and the last has none
 * below it. In `reversed` the main axis runs from right to left, so 'flex-end' gathers the title's
 * parts at the left edge of a left-to-right layout, 10 apart.
 */
const styles = StyleSheet.create({
  section: { borderBottomWidth: 0, borderTopWidth: 1, borderTopColor: palette.separatorPrimary },
  touch: { minHeight: 80 },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'flex-end', gap: 10 },
  title: { fontSize: textSize.lead, letterSpacing: 0.5 },
  upperCase: { textTransform: 'uppercase' },
});
