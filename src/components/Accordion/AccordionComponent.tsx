/*
 * Draws a list of items as bordered rows, with one app accordion for each. A row's body comes from
 * the caller's `renderContent` if there is one, else from the item's own element, else from its
 * text. Props that are not taken by name, such as `state`, go to every row alike. A toggle in any
 * row comes back through one handler, with the row's item attached.
 */
import { memo, type ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import type { AccordionProps } from '@/qvcomponents/Accordion/Accordion';
import { Accordion } from './Accordion';

export interface AccordionItem {
  /**
   * Also serves as the React key of the row, so titles must differ within one list.
   */
  title: string;
  detailsText?: string;
  /** Shown in place of `detailsText`. */
  renderDetailText?: ReactNode;
}

export interface AccordionComponentProps
  extends Pick<
    AccordionProps,
    | 'state'
    | 'iconFormat'
    | 'titleContainerStyle'
    | 'openTitleContainerStyle'
    | 'titleStyle'
    | 'contentStyle'
    | 'paddingHorizontal'
    | 'plusMinusStyle'
  > {
  items?: AccordionItem[];
  /** Replaces the body of every row. */
  renderContent?: (item: AccordionItem) => ReactNode;
  /**
   * `isOpen` is the state after the toggle: pressing an open row reports `false`.
   */
  handleChangeAccordionState?: (isOpen: boolean, item: AccordionItem) => void;
  /** The icons of an open and of a closed row. */
  icon?: ImageSourcePropType;
  closeIcon?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  /**
   * Laid over the borders of each row, while `style` goes to the view round the whole list.
   */
  accordionContainer?: StyleProp<ViewStyle>;
  accordionTouchControl?: StyleProp<ViewStyle>;
  accordionTitleStyle?: StyleProp<TextStyle>;
  productDescriptionStyle?: StyleProp<TextStyle>;
  accordionOpenArrowIconStyle?: StyleProp<ImageStyle>;
  accordionCloseArrowIconStyle?: StyleProp<ImageStyle>;
}

/** A stack of titled sections that open and close. */
export const AccordionComponent = memo(function AccordionComponent({
  items,
  renderContent,
  handleChangeAccordionState,
  iconFormat = 'image',
  icon = assetsImages.accordionArrowUp,
  closeIcon = assetsImages.accordionArrow,
  style,
  accordionContainer,
  accordionTouchControl,
  accordionTitleStyle,
  productDescriptionStyle,
  accordionOpenArrowIconStyle,
  accordionCloseArrowIconStyle,
  ...rowProps
}: AccordionComponentProps) {
  // An empty list leaves out the outer view too, so its `style` takes up no space.
  if (!items?.length) return null;

  // `??` passes over only null and undefined. An item with the text 'Italy' and an element reading
  // 'Made in Italy' shows just the element.
  const renderBody = (item: AccordionItem) =>
    item.renderDetailText ?? (
      <BrandText style={[styles.details, productDescriptionStyle]}>{item.detailsText}</BrandText>
    );

  // `rowProps` is spread first, so the props written after it win. When `renderContent` is given,
  // `content` is `false`, so a row never gets two bodies. Every row draws its bottom border and
  // only the first adds a top one: three rows make four lines, with no double line between
  // neighbours.
  return (
    <View style={style}>
      {items.map((item, index) => (
        <Accordion
          {...rowProps}
          key={item.title}
          title={<BrandText style={[styles.title, accordionTitleStyle]}>{item.title}</BrandText>}
          content={!renderContent && renderBody(item)}
          renderContent={renderContent && (() => renderContent(item))}
          onChangeAccordionState={(isOpen) => handleChangeAccordionState?.(isOpen, item)}
          iconFormat={iconFormat}
          openIconImage={icon}
          closedIconImage={closeIcon}
          openIconStyle={[styles.icon, accordionOpenArrowIconStyle]}
          closedIconStyle={[styles.icon, accordionCloseArrowIconStyle]}
          style={[styles.row, index === 0 && styles.firstRow, accordionContainer]}
          titleTouchStyle={[styles.titleArea, accordionTouchControl]}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
  firstRow: { borderTopWidth: 1, borderTopColor: palette.separatorPrimary },
  titleArea: { minHeight: 80 },
  title: {
    fontSize: textSize.base,
    lineHeight: 20,
    letterSpacing: 0.1,
    textTransform: 'uppercase',
  },
  details: { fontSize: textSize.label, lineHeight: 22 },
  icon: { width: 10, height: 14 },
});
