/*
 * Shows a field with the current choice and, on a press, a modal with all the choices. Only the
 * open state lives here; the chosen value belongs to the owner. Pressing a row closes the modal
 * and calls `onValueChange`, and the field changes once a new `selectedValue` comes back. The
 * close button and a system close request shut the modal without reporting anything.
 */
import { memo, type ReactNode, useState } from 'react';
import { type StyleProp, Text, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Modal } from '@/platform/modal/Modal';
import { PlainButton } from '@/qvcomponents/dormant/PlainButton';
import { tr, trKeys } from '@/qvcomponents/translations';
import { SelectorList, type SelectorListProps } from './SelectorList';
import { SelectorStyles as styles } from './SelectorStyles';

/**
 * `onSelectChange` is left out because the field supplies its own, placed after the spread
 * properties on the list.
 */
interface SelectorProps extends Omit<SelectorListProps, 'onSelectChange'> {
  /** A choice shows once the owner passes it back as `selectedValue`. */
  onValueChange?: (value: string) => void;
  title?: string;
  titleAccessibilityLabel?: string;
  placeholder?: string;
  renderDropdownArrow?: () => ReactNode;
  /**
   * Takes the place of the × button and must call `close` itself, since nothing else is wired to
   * it.
   */
  renderCloseButton?: (close: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  selectButtonStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  modalHeaderStyle?: StyleProp<ViewStyle>;
  modalHeaderTextStyle?: StyleProp<TextStyle>;
}

/** A field that opens the list of its choices. */
export const Selector = memo(function Selector(props: SelectorProps) {
  const { items, title, placeholder } = props;
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Works in two steps because the list calls `choose(value)` while drawing each row. That outer
  // call must have no effects; closing and reporting belong in the function it returns, which runs
  // on the press.
  const choose = (value: string) => () => {
    close();
    props.onValueChange?.(value);
  };

  // Undefined when no item has the selected value. The field then shows the first of these that is
  // there: the placeholder, the title, the first item's label. With items A and B, no match, no
  // placeholder and the title 'Size', it reads 'Size'. With neither placeholder nor title it reads
  // A, though A is not selected.
  const label = items.find(({ value }) => value === props.selectedValue)?.label;
  // Names the modal for screen readers as well as heading it. `titleAccessibilityLabel` changes
  // only what is read for the heading.
  const modalTitle = title ?? tr.string(trKeys.keldane.selector.select);

  return (
    <View style={props.style}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={[styles.selector, props.selectButtonStyle]}
      >
        {label === undefined && placeholder ? (
          <Text style={[styles.placeholderStyle, props.placeholderStyle]}>{placeholder}</Text>
        ) : (
          <Text style={[styles.selectorLabel, props.labelStyle]}>{label ?? title ?? items[0]?.label}</Text>
        )}
        {props.renderDropdownArrow ? props.renderDropdownArrow() : <View style={styles.dropdownArrow} />}
      </TouchableOpacity>
      <Modal
        aria-label={modalTitle}
        transparent
        statusBarTranslucent
        animationType="fade"
        visible={isOpen}
        onRequestClose={close}
      >
        <View style={styles.modalContainer}>
          <View style={styles.modalContent}>
            <View style={[styles.modalHeader, props.modalHeaderStyle]}>
              <Text
                accessibilityRole="header"
                aria-label={props.titleAccessibilityLabel ?? modalTitle}
                style={[styles.title, props.modalHeaderTextStyle]}
              >
                {modalTitle}
              </Text>
              {props.renderCloseButton ? (
                props.renderCloseButton(close)
              ) : (
                <PlainButton
                  title="×"
                  accessibilityLabel={tr.string(trKeys.keldane.selector.close)}
                  onPress={close}
                  style={styles.closeButtonContainer}
                  titleStyle={styles.closeButton}
                />
              )}
            </View>
            <SelectorList {...props} onSelectChange={choose} />
          </View>
        </View>
      </Modal>
    </View>
  );
});
