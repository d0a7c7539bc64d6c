/*
 * Draws one bordered box, with a floating label and the chosen option's text, and lays the
 * platform's way of choosing beside or over it. The form owns the value: a choice goes out through
 * `setFormField` and comes back as `selectedValue`, from which the selected item, the label's
 * place and the picker's rows are worked out on each render. The field itself keeps only whether
 * the iOS wheel is open. A list of one option is written to the form without a touch.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {
  defaultLabelAnimConfig,
  FloatingLabel,
  type LabelOptions,
} from '@/components/FormTextInput/FloatingLabel';
import { type ErrorLineOptions, TextInputError } from '@/components/FormTextInput/TextInputError';
import type { SetFormField } from '@/components/FormTextInput/types';
import { useFieldGrowth } from '@/components/FormTextInput/useFieldGrowth';
import { useRevealOnRefusal } from '@/foundation/forms/reveal';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textInputStyles } from '@/foundation/theme/styles/textInputStyles';
import { textSize } from '@/foundation/theme/textSize';
import { isIos } from '@/foundation/utils/os';
import { overField } from '@/platform/picker/overField';
import { Picker } from '@/platform/picker/Picker';
import type { PickerItem } from '@/platform/picker/types';
import { useLatest } from '@/platform/utils/useLatest';
import { WheelSheet } from './WheelSheet';

/**
 * Top padding that keeps the value clear of the raised title; the field's growth is added to it.
 */
const UNDER_TITLE = 15;
const LABEL_PLACES = { ...defaultLabelAnimConfig, topEnd: 5 };

/** The system's pickers always rest on a row. Without this one, the first option could not be chosen. */
const NO_CHOICE: PickerItem = { label: '–', value: '' };

interface SelectPickerHandle {
  focus(): void;
  blur(): void;
}

export interface SelectPickerFieldProps extends LabelOptions, ErrorLineOptions {
  ref?: Ref<SelectPickerHandle>;
  items: readonly PickerItem[];
  formFieldName: string;
  selectedValue?: string;
  setFormField: SetFormField;
  touched?: boolean;
  /** Each time this grows, a field with an error is scrolled into view. */
  endedSubmits?: number;
  /**
   * On iOS this waits for "Done" and for the sheet to hide; on Android it follows each choice at
   * once.
   */
  onFocusNextField?: () => void;
  renderToggleIcon?: () => ReactNode;
  /** The title, unless given. */
  accessibilityLabel?: string;
  containerStyles?: StyleProp<ViewStyle>;
  selectedValueStyles?: StyleProp<TextStyle>;
  toggleContainerStyles?: StyleProp<ViewStyle>;
  toggleContainerErrorStyles?: StyleProp<ViewStyle>;
}

/** A form field for one of a short list of options: a wheel on iOS, the system's dialog on Android. */
export function SelectPickerField({ ref, items, selectedValue = '', ...props }: SelectPickerFieldProps) {
  // Read by the iOS wheel alone; the Android picker opens from its own touches.
  const [isOpen, setOpen] = useState(false);
  const growth = useFieldGrowth();
  useImperativeHandle(ref, () => ({ focus: () => setOpen(true), blur: () => setOpen(false) }), []);

  const choose = (value: string) => void props.setFormField(props.formFieldName, value);
  // Lets the effect below call the newest `setFormField` without listing it as a dependency, so a
  // parent's redraw does not write the value again.
  const latestChoose = useLatest(choose);
  // Undefined for an empty list as well as for two or more options, so nothing is chosen in those
  // cases.
  const onlyValue = items.length === 1 ? items[0]?.value : undefined;
  // Runs on mount and whenever the sole value changes, even if the form already holds that value.
  // With the one item '10', the form gets '10' straight away.
  useEffect(() => {
    if (onlyValue !== undefined) latestChoose.current(onlyValue);
  }, [onlyValue, latestChoose]);

  // Undefined when the form's value matches no option, as when the list has changed under it.
  const selected = items.find(({ value }) => value === selectedValue);
  // An error stays unseen until the field has been touched.
  const hasError = Boolean(props.errorsMessage && props.touched);
  const container = useRevealOnRefusal(hasError, props.endedSubmits);
  const label = props.accessibilityLabel ?? props.title ?? props.formFieldName;
  // The empty row is there only while nothing matches. Options '10' and '50' with no choice give
  // three rows, resting on '–'; once '50' is chosen there are two, and the wheel offers no way
  // back to none.
  const picker = {
    label,
    items: selected ? items : [NO_CHOICE, ...items],
    selectedValue: selected?.value ?? NO_CHOICE.value,
  };
  // Later styles win, so the error border overrides the caller's box styles, and the caller's
  // error styles come last of all.
  const boxStyle = [
    styles.box,
    { height: growth.height },
    props.toggleContainerStyles,
    hasError && [styles.boxError, props.toggleContainerErrorStyles],
  ];

  // Shared by both platforms. The label is raised for a value that matches no option too, although
  // no text is then drawn beneath it. That text is hidden from screen readers, since the control
  // announces the choice itself.
  const face = (
    <>
      <FloatingLabel
        customLabelAnimConfig={LABEL_PLACES}
        {...props}
        titleStyles={[styles.title, props.titleStyles]}
        isRaised={!!(selected || selectedValue)}
        hasError={hasError}
      />
      <Text
        aria-hidden
        numberOfLines={1}
        style={[
          styles.value,
          !!props.title && { paddingTop: UNDER_TITLE + growth.line },
          props.selectedValueStyles,
        ]}
      >
        {selected?.label}
      </Text>
      {props.renderToggleIcon ? (
        props.renderToggleIcon()
      ) : (
        <Image source={assetsImages.arrowDropdown} resizeMode="contain" style={styles.arrow} />
      )}
    </>
  );

  // `collapsable` is off so that Android keeps a native view behind the `container` ref instead of
  // flattening it away.
  return (
    <View ref={container} collapsable={false} style={[textInputStyles.container, props.containerStyles]}>
      {isIos ? (
        <>
          <Pressable
            role="spinbutton"
            aria-label={label}
            aria-valuetext={selected?.label}
            style={boxStyle}
            onPress={() => setOpen(!isOpen)}
          >
            {face}
          </Pressable>
          <WheelSheet
            {...picker}
            isVisible={isOpen}
            onValueChange={choose}
            onClose={() => setOpen(false)}
            onDone={props.onFocusNextField}
          />
        </>
      ) : (
        <View style={boxStyle}>
          {face}
          <Picker
            {...picker}
            style={overField}
            onValueChange={(value) => {
              // The value is written before the focus moves, so the next field's handler runs
              // after the form has been told.
              choose(value);
              props.onFocusNextField?.();
            }}
          />
        </View>
      )}
      {hasError && <TextInputError {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 11,
    paddingRight: 15,
    borderWidth: 1,
    borderColor: palette.fieldsBorderPrimary,
  },
  boxError: { borderWidth: 2, borderColor: palette.textError },
  value: {
    flex: 1,
    fontFamily: fontText,
    fontSize: textSize.name,
    letterSpacing: 0.25,
    color: palette.textActive,
  },
  title: { flexShrink: 1, marginRight: 20 },
  arrow: { width: 12, height: 8, marginLeft: 8 },
});
