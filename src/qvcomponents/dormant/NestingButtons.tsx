/*
 * Lists buttons directly while they are few, and otherwise shows one button that opens a sheet
 * holding them. The same button elements serve both cases, and the `visible` state matters only
 * for the sheet. Pressing a button in the sheet runs its own handler and leaves the sheet open
 * unless the owner changes that.
 */
import { memo, useState } from 'react';
import {
  Image,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Button, type ButtonProps } from '@/qvcomponents/Button/Button';
import { kitImages } from '@/qvcomponents/kitImages';
import { ModalHalfScreen, type ModalHalfScreenProps } from '@/qvcomponents/ModalHalfScreen';

export interface NestingButtonsProps {
  buttonsProps: ButtonProps[];
  /** More buttons than this move into a sheet, behind one show-more button. */
  maxCount?: number;
  showMoreTitle?: string;
  /**
   * A `title` or `onPress` in here has no effect, since both are set after the spread; `style` is
   * laid over the default margin.
   */
  showMoreButtonProps?: ButtonProps;
  modalTitle?: string;
  /**
   * Spread last, so `visible` or `onRequestClose` in here takes over from the internal state.
   */
  modalProps?: Partial<ModalHalfScreenProps>;
  containerStyle?: StyleProp<ViewStyle>;
  modalTitleStyle?: StyleProp<TextStyle>;
  modalContainerStyle?: StyleProp<ViewStyle>;
}

export const NestingButtons = memo(function NestingButtons({
  buttonsProps,
  maxCount = 3,
  showMoreButtonProps,
  ...props
}: NestingButtonsProps) {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  // Keys are positions, so after a reorder each mounted button stays in its place and receives
  // other props.
  const buttons = buttonsProps
    .map((button, place) => ({ button, place }))
    .map(({ button, place }) => <Button key={place} {...button} style={[styles.button, button.style]} />);
  // With the default of 3, three buttons are drawn directly, while a fourth moves all four into
  // the sheet and leaves none outside.
  if (buttons.length <= maxCount) return <View style={props.containerStyle}>{buttons}</View>;

  return (
    <View style={props.containerStyle}>
      <Button
        {...showMoreButtonProps}
        title={props.showMoreTitle}
        style={[styles.button, showMoreButtonProps?.style]}
        onPress={() => setVisible(true)}
      />
      <ModalHalfScreen visible={visible} onRequestClose={close} {...props.modalProps}>
        <ScrollView style={props.modalContainerStyle}>
          <View style={styles.header}>
            <Text style={[styles.title, props.modalTitleStyle]}>{props.modalTitle}</Text>
            <TouchableOpacity
              accessibilityRole="button"
              aria-label="Close"
              onPress={close}
              style={styles.close}
            >
              <Image source={kitImages.iconClose} style={styles.closeIcon} />
            </TouchableOpacity>
          </View>
          {buttons}
        </ScrollView>
      </ModalHalfScreen>
    </View>
  );
});

const styles = StyleSheet.create({
  button: { margin: 5 },
  header: { justifyContent: 'center' },
  title: { textAlign: 'center', fontSize: 16, paddingVertical: 22 },
  close: { position: 'absolute', right: 0, padding: 16 },
  closeIcon: { width: 12, height: 12 },
});
