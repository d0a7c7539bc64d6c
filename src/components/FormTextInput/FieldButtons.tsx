/*
 * Draws what lies at the end of a text field: an icon or clear button, and a button with text.
 * `FieldIcon` takes the first that applies of the clear button, the owner's icon and the help
 * icon. The shared `area` style lays them over the field's right edge, so the field itself has to
 * keep its text clear of them.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/IconButton/IconButton';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textInputStyles } from '@/foundation/theme/styles/textInputStyles';
import { textSize } from '@/foundation/theme/textSize';
import { recordFailure } from '@/platform/failures/recordFailure';
import { keyboard } from '@/platform/keyboard/keyboard';
import type { FieldIconOptions, InnerButtonOptions } from './types';

interface FieldIconProps extends FieldIconOptions {
  isFocused: boolean;
  onClear: () => void;
}

// For browsers; a finger never takes the focus from a field.
export const leaveFocusInField = {
  // Preventing the default of a mouse press stops the browser from moving the focus, while the
  // click still follows.
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};

/** The clear button, the owner's icon or the help icon at the field's end. */
export function FieldIcon({
  isFocused,
  onClear,
  iconUrl,
  iconPress,
  iconAccessibilityLabel,
  ...props
}: FieldIconProps) {
  // A mouse takes the focus from the field as it goes down, and the button has to last until the click.
  const [isClearHeld, setClearHeld] = useState(false);
  const area = [styles.area, props.imageWrapperStyle];

  // The clear button goes before the owner's icon, which returns once the field is left. In a
  // browser the press first blurs the field, so `isFocused` is false when the click comes, and
  // only `isClearHeld` keeps the button mounted for it.
  if (props.isClearable && (isFocused || isClearHeld)) {
    return (
      <IconButton
        key="clear"
        source={assetsImages.remove}
        label={props.clearAccessibilityLabel ?? string(keys.accessibilityLabels.clearTextInput)}
        tabIndex={-1}
        style={area}
        iconStyle={[styles.clearIcon, props.imageStyles]}
        {...(props.clearKeepsKeyboard ? leaveFocusInField : { onPointerDown: () => setClearHeld(true) })}
        onBlur={() => setClearHeld(false)}
        onPress={() => {
          // Released here as well as on blur, so that the button doesn't outlast the focus that
          // `dismiss` ends.
          setClearHeld(false);
          onClear();
          if (!props.clearKeepsKeyboard) keyboard.dismiss();
        }}
      />
    );
  }

  // `showHelpIcon` without `iconPress` draws nothing, since the help icon is of use only as a
  // button. An `iconUrl` is drawn either way.
  const source = iconUrl ?? (props.showHelpIcon && iconPress ? assetsImages.helpBlack : undefined);
  if (!source) return null;

  const iconStyle = [textInputStyles.helpIcon, props.imageStyles];
  // An icon without a handler lets touches through to the field below. Screen readers meet it only
  // if it has a label.
  if (!iconPress) {
    return (
      <View style={[area, styles.decoration]}>
        <Image
          source={source}
          accessible={Boolean(iconAccessibilityLabel)}
          role={iconAccessibilityLabel ? 'img' : undefined}
          aria-label={iconAccessibilityLabel}
          style={iconStyle}
        />
      </View>
    );
  }
  // This button has no key while the clear button has one, so React mounts a new button when one
  // takes the other's place, and no press or focus state is carried over.
  return (
    <IconButton
      source={source}
      label={iconAccessibilityLabel}
      disabled={props.iconPressDisable}
      style={area}
      iconStyle={iconStyle}
      onPress={() => iconPress()}
    />
  );
}

interface InnerButtonProps extends InnerButtonOptions {
  disabled: boolean;
  text: string;
}

export function InnerButton({ innerButtonText, disabled, text, ...props }: InnerButtonProps) {
  // The owner's callback runs first, and if it throws, the form isn't submitted. Without
  // `submitForm` the chain stops before `catch`.
  const handlePress = () => {
    props.innerButtonPress?.(text);
    // The form shows its own errors.
    props.submitForm?.().catch(recordFailure);
  };

  return (
    <Pressable
      role="button"
      aria-label={innerButtonText}
      disabled={disabled}
      style={[styles.area, styles.innerButton, props.innerButtonWrapperStyle]}
      onPress={handlePress}
    >
      <BrandText style={[styles.innerButtonText, props.innerButtonTextStyle]}>{innerButtonText}</BrandText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    minWidth: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  decoration: { pointerEvents: 'none' },
  clearIcon: { width: 12, height: 12 },
  innerButton: { paddingHorizontal: 14 },
  innerButtonText: {
    fontSize: textSize.small,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    textDecorationLine: 'underline',
  },
});
