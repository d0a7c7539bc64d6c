/*
 * Draws a search field with optional cancel, locate, clear and right-hand buttons around it. The
 * bar keeps its own text, but an owner's `value` takes precedence over it for both showing and
 * submitting. Typing and clearing pass through one handler that informs the owner, while
 * submitting and cancelling have callbacks of their own. Focus is followed in state because the
 * search icon and the cancel button depend on it.
 */
import { memo, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { os } from '@/platform/device/device';
import { kitImages } from '@/qvcomponents/kitImages';
import { tr, trKeys } from '@/qvcomponents/translations';
import { SearchBarStyles as styles } from './SearchBarStyles';
import { SearchCancelButton, type SearchCancelOptions } from './SearchCancelButton';

export interface SearchBarHandle {
  focusInput(): void;
}

export interface SearchBarProps
  extends SearchCancelOptions,
    Pick<TextInputProps, 'placeholder' | 'accessibilityLabel' | 'clearButtonMode'> {
  ref?: Ref<SearchBarHandle>;
  /**
   * Read only on the first drawing; later changes have no effect.
   */
  initialValue?: string;
  /** Makes the text the owner's: it is what shows and what is submitted. */
  value?: string;
  /** Applied last, over the bar's own settings. */
  inputProps?: TextInputProps;
  /**
   * Empties only the bar's own text, and without calling onChange. An owner that passes `value`
   * must empty it in onSubmit.
   */
  shouldClearOnSubmit?: boolean;
  /**
   * True means the right-hand side.
   */
  showCancel?: 'left' | 'right' | boolean;
  /**
   * Needs searchIcon as well, for there is no default picture.
   */
  showSearchIcon?: boolean;
  searchIcon?: ImageSourcePropType;
  searchIconStyle?: StyleProp<ImageStyle>;
  /** Whether the bar draws its own clear button. By default it does only where the system has none. */
  showClearButton?: boolean;
  clearAccessibilityLabel?: string;
  clearIcon?: ImageSourcePropType;
  clearIconStyle?: StyleProp<ImageStyle>;
  clearIconWrapper?: StyleProp<ViewStyle>;
  showRightBtnIcon?: boolean;
  rightBtnIcon?: ImageSourcePropType;
  rightBtnIconStyle?: StyleProp<ImageStyle>;
  rightBtnStyle?: StyleProp<ViewStyle>;
  rightBtnAccessibilityLabel?: string;
  /** Without it the right-hand button submits. */
  onRightBtnPress?: () => void;
  /**
   * Needs locateIcon as well; without it no button is drawn.
   */
  showLocator?: boolean;
  locateIcon?: ImageSourcePropType;
  locateIconStyle?: StyleProp<ImageStyle>;
  onLocateButtonPress?: () => void;
  /**
   * Hears typing and the bar's own clear button, but not the emptying that follows a submit or a
   * cancel.
   */
  onChange?: (value: string) => void;
  onSubmit?: (value: string) => void;
  onCancel?: () => void;
  /**
   * Gets the field and the whole bar.
   */
  onFocus?: (input: TextInput | null, container: View | null) => void;
  onBlur?: (input: TextInput | null, container: View | null) => void;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  inputTextStyle?: StyleProp<TextStyle>;
}

function RightButton({ value, submit, ...props }: SearchBarProps & { value: string; submit: () => void }) {
  if (!props.showRightBtnIcon || !props.rightBtnIcon) return null;
  const icon = <Image source={props.rightBtnIcon} resizeMode="contain" style={props.rightBtnIconStyle} />;
  // With nothing to press for, the icon is mere decoration and gets no button around it.
  if (!props.onRightBtnPress && !props.onSubmit) return icon;

  const label =
    props.rightBtnAccessibilityLabel ??
    tr.string(trKeys.keldane.search.actions.search.accessibilityLabel, { value });
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      onPress={props.onRightBtnPress ?? submit}
      style={props.rightBtnStyle}
    >
      {icon}
    </TouchableOpacity>
  );
}

export const SearchBar = memo(function SearchBar({
  ref,
  showCancel,
  clearButtonMode = 'never',
  shouldClearOnSubmit = true,
  ...props
}: SearchBarProps) {
  const input = useRef<TextInput>(null);
  const container = useRef<View>(null);
  // Kept up to date even while the owner supplies the text, so it is what shows if `value` later
  // becomes undefined.
  const [ownValue, setValue] = useState(props.initialValue ?? '');
  // An empty string from the owner still counts as a value; only null or undefined lets the bar's
  // own text show.
  const value = props.value ?? ownValue;
  const [isFocused, setIsFocused] = useState(false);

  // The empty list is enough: the ref is read at the time of the call, so the handle does not go
  // stale.
  useImperativeHandle(ref, () => ({ focusInput: () => input.current?.focus() }), []);

  const handleChangeText = (text: string) => {
    setValue(text);
    props.onChange?.(text);
  };
  // Takes the text from this drawing rather than from an event, so the keyboard's search key and
  // the right-hand button submit the same thing. The owner hears of it before the field loses
  // focus and is emptied.
  const submit = () => {
    props.onSubmit?.(value);
    input.current?.blur();
    if (shouldClearOnSubmit) setValue('');
  };
  // By the time onCancel runs, the emptying has been asked for and the field told to blur. An
  // owner that supplies `value` has to reset it there.
  const cancel = () => {
    setValue('');
    input.current?.blur();
    props.onCancel?.();
  };
  // Goes through the typing handler so that the owner hears an empty string, which a controlled
  // bar needs in order to empty at all.
  const handleClear = () => {
    input.current?.blur();
    handleChangeText('');
  };
  const followFocus = (focused: boolean) => {
    setIsFocused(focused);
    (focused ? props.onFocus : props.onBlur)?.(input.current, container.current);
  };

  // The bar's focus and cancel handler come after the spread, so no prop of the same name can
  // displace them.
  const cancelButton = <SearchCancelButton {...props} isFocused={isFocused} onPress={cancel} />;
  // iOS draws a clear button of its own.
  const hasClearButton = props.showClearButton ?? (os === 'android' && clearButtonMode !== 'never');

  // Because inputProps is spread last, an onChangeText, onFocus or onBlur in it replaces the bar's
  // handler instead of joining it: the bar would then no longer follow the text or the focus.
  return (
    <View ref={container} style={[styles.container, props.style]}>
      <View style={styles.searchBarContainer}>
        {showCancel === 'left' && cancelButton}
        {props.showLocator && props.locateIcon ? (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="Locate me"
            onPress={props.onLocateButtonPress}
            style={styles.locateButton}
          >
            <Image
              source={props.locateIcon}
              resizeMode="contain"
              style={[styles.locateIcon, props.locateIconStyle]}
            />
          </TouchableOpacity>
        ) : null}
        <View style={[styles.inputContainer, props.containerStyle]}>
          {props.showSearchIcon && props.searchIcon ? (
            <Image
              source={props.searchIcon}
              resizeMode="contain"
              style={[styles.searchIcon, isFocused && styles.searchIconFocused, props.searchIconStyle]}
            />
          ) : null}
          <TextInput
            ref={input}
            value={value}
            placeholder={props.placeholder}
            accessibilityLabel={props.accessibilityLabel ?? 'search bar'}
            clearButtonMode={clearButtonMode}
            returnKeyType="search"
            underlineColorAndroid="transparent"
            onChangeText={handleChangeText}
            onSubmitEditing={submit}
            onFocus={() => followFocus(true)}
            onBlur={() => followFocus(false)}
            style={[styles.input, props.inputTextStyle]}
            {...props.inputProps}
          />
          {hasClearButton && value !== '' && (
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={props.clearAccessibilityLabel ?? 'Clear text'}
              onPress={handleClear}
              style={[styles.clearIconWrapper, props.clearIconWrapper]}
            >
              <Image
                source={props.clearIcon ?? kitImages.clear}
                resizeMode="contain"
                style={[styles.clearIcon, props.clearIconStyle]}
              />
            </TouchableOpacity>
          )}
          <RightButton {...props} value={value} submit={submit} />
        </View>
        {(showCancel === true || showCancel === 'right') && cancelButton}
      </View>
    </View>
  );
});
