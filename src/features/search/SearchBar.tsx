/*
 * Sets the kit's search bar up with fixed icons, styles, labels and input settings, and leaves the
 * text, its callbacks, closing and scanning to the caller. A subscription to the keyboard feeds
 * the one piece of state, which chooses the handler of the Cancel button at each render.
 */
import { useEffect, useState } from 'react';
import { Pressable, Text, type TextInputProps } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { keyboard } from '@/platform/keyboard/keyboard';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { SearchBar as KitSearchBar, type SearchBarProps } from '@/qvcomponents/Search/SearchBar';
import { brandStyles } from './searchStyles';

/**
 * The text should reach the search as it was typed. Redirects depend on case: with one set for
 * “returns”, an automatic capital would give “Returns”, which is searched for instead.
 */
const INPUT_PROPS: TextInputProps = {
  autoCorrect: false,
  autoCapitalize: 'none',
  maxLength: 50,
  maxFontSizeMultiplier: maxGrowth.bar,
  placeholderTextColor: palette.textSecondary,
};

/**
 * The ref passes through with the other spread props, so the handle a parent holds is the one of
 * the kit's bar.
 */
interface Props extends Pick<SearchBarProps, 'ref' | 'value' | 'onChange' | 'onSubmit'> {
  /**
   * Not called while the keyboard is up: Cancel then runs the handler that the kit passes to
   * renderCancelButton.
   */
  onClose: () => void;
  /** Without it there is no scanner button. */
  onScanPress?: () => void;
}

/** The kit's search bar in the brand's dress. Cancel first lowers the keyboard, and only then closes. */
export function SearchBar({ onClose, onScanPress, ...props }: Props) {
  // False until the first event, so a Cancel pressed before the keyboard has come up closes at
  // once.
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);

  // The arrow has no braces on purpose: what onVisibilityChange returns becomes the effect's
  // cleanup, which ends the subscription with the bar.
  useEffect(() => keyboard.onVisibilityChange(setIsKeyboardShown), []);

  const renderCancelButton = (handleCancel: () => void) => (
    <Pressable
      role="button"
      hitSlop={HIT_SLOP}
      onPress={isKeyboardShown ? handleCancel : onClose}
      style={brandStyles.cancelButton}
    >
      <Text style={brandStyles.cancelButtonText}>{string(keys.search.cancel)}</Text>
    </Pressable>
  );

  // The spread comes first, so the fixed settings below it win over a prop of the same name.
  return (
    <KitSearchBar
      {...props}
      placeholder={string(keys.screenTitles.search)}
      inputProps={INPUT_PROPS}
      containerStyle={brandStyles.searchBarInputContainer}
      inputTextStyle={brandStyles.searchBarInputText}
      showSearchIcon
      searchIcon={assetsImages.searchHeaderIcon}
      searchIconStyle={brandStyles.searchIcon}
      showClearButton
      clearAccessibilityLabel={string(keys.accessibilityLabels.clearSearchKeyword)}
      clearIcon={assetsImages.close}
      clearIconWrapper={brandStyles.searchBarClearIconWrapper}
      clearIconStyle={brandStyles.searchBarClearIcon}
      showRightBtnIcon={onScanPress !== undefined}
      rightBtnIcon={assetsImages.scanner}
      rightBtnStyle={brandStyles.searchBarScannerButton}
      rightBtnIconStyle={brandStyles.searchBarScannerIcon}
      rightBtnAccessibilityLabel={string(keys.accessibilityLabels.searchScan)}
      onRightBtnPress={onScanPress}
      showCancel="right"
      cancelButtonAlwaysVisible
      renderCancelButton={renderCancelButton}
    />
  );
}
