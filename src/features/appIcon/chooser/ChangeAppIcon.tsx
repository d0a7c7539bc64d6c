/*
 * Lets a shopper see the app icon in effect, pick another from a row and save the pick. Pressing a
 * tile changes local state alone, and the intro text and the save button follow from it on the
 * next render. The icon itself is changed on saving, through the hook, which then reads the choice
 * back. On Android the hook also hands over an icon for the notification at the end of the tree.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { type AppIcon, appIconsSet } from '@/features/appIcon/appIconsSet';
import { ChangeAppIconNotification } from '@/features/appIcon/ChangeAppIconNotification';
import { useChangeAppIcon } from '@/features/appIcon/useChangeAppIcon';
import { logError } from '@/foundation/errors/logError';
import { useFormError } from '@/foundation/forms/useFormError';
import { useBottomBarHeight } from '@/foundation/hooks/useBottomBarHeight';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';
import { IconChoices } from './IconChoices';
import { introTexts } from './introTexts';

const texts = keys.changeAppIcon;

export function ChangeAppIcon() {
  // Taking currentIcon out here runs its getter during render, which subscribes this component to
  // the query. The default icon stands in until the query has data.
  const { currentIcon, changeAppIcon, notificationIcon, closeNotification } = useChangeAppIcon();
  const [selectedIcon, setSelectedIcon] = useState<AppIcon>();
  const [failure, setFailure] = useFormError(selectedIcon);
  const paddingTop = useTopBarHeight() + 64;
  // An inset of 34 is used as it is, while a screen with none still gets 20 below the button.
  const paddingBottom = Math.max(useBottomBarHeight(), 20);
  const intro = introTexts(selectedIcon);
  // Serves twice: as the caption under the picture and as the first half of the group's spoken
  // label.
  const currentLabel = string(texts.iconNames.current);

  // Errors end here, logged and shown. Each press works with the icon selected in its own render,
  // so a failure is recorded for the icon that was tried, even if another tile is pressed
  // meanwhile.
  async function save() {
    setFailure('', selectedIcon);
    try {
      // A failed change lands in the catch. The refetch that follows it resolves even when its
      // read fails, so that brings up no message.
      if (selectedIcon) await changeAppIcon(selectedIcon);
    } catch (error) {
      logError(error);
      setFailure(string(keys.errors.common), selectedIcon);
    }
  }

  // The footer stands outside the scroll view and stays in reach while the rest scrolls. The
  // polite live region has a screen reader speak the new intro once a tile is chosen.
  return (
    <>
      <ScrollView contentContainerStyle={[styles.column, { paddingTop }]}>
        <BalancedText role="heading" style={styles.title}>
          {string(texts.componentTitle)}
        </BalancedText>
        <View accessible role="img" aria-label={`${currentLabel}, ${currentIcon.title}`} style={styles.group}>
          <Image source={currentIcon.imageSource} style={styles.current} />
          <Text style={styles.label}>{currentLabel}</Text>
        </View>
        <IconChoices
          icons={appIconsSet.filter((icon) => icon !== currentIcon)}
          selectedIcon={selectedIcon}
          onSelect={setSelectedIcon}
        />
        {failure ? <AlertText style={[styles.note, styles.error]}>{failure}</AlertText> : null}
        <View aria-live="polite" style={styles.group}>
          <BalancedText style={styles.introTitle}>{intro.title}</BalancedText>
          <BalancedText style={styles.note}>{intro.note}</BalancedText>
        </View>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom }]}>
        <CTAButton
          activeDisabledStyles
          text={string(texts.savePreferences)}
          disabled={!selectedIcon || selectedIcon === currentIcon}
          handleOnPress={save}
        />
      </View>
      <ChangeAppIconNotification selectedAppIcon={notificationIcon} closeNotification={closeNotification} />
    </>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 32, paddingBottom: 20 },
  title: fontStyle('large', { maxWidth: 240, lineHeight: 32, letterSpacing: 0, textAlign: 'center' }),
  group: { maxWidth: 270, alignItems: 'center', gap: 8 },
  current: { width: 80, height: 80, borderRadius: 18 },
  label: fontStyle('small'),
  introTitle: fontStyle('large', {
    fontSize: textSize.sheetTitle,
    lineHeight: 24,
    letterSpacing: 0,
    textAlign: 'center',
  }),
  note: fontStyle('small', {
    fontSize: textSize.body,
    lineHeight: 19,
    letterSpacing: 0.2,
    textAlign: 'center',
  }),
  error: { marginHorizontal: 20, color: palette.textError },
  footer: { paddingHorizontal: 20, paddingTop: 12 },
});
