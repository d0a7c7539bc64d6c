/*
 * Draws a row with a label and a switch for the preferences a shopper can change on this device,
 * and a failure banner on top of them. The component keeps no state of its own: `usePreferences`
 * hands over the values, the sensor type, the failure flag and the handler. A press travels from
 * the switch to `onSwitchChange`, and what comes back is a new set of values, from which the rows
 * are drawn again.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ToggleButton } from '@/components/ToggleButton/ToggleButton';
import { Banner } from '@/features/account/forms/Banner';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import type { BiometryType } from '@/foundation/biometrics/biometrics';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { toPrivacyNotice } from '@/foundation/destinations/web';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import type { PreferenceName } from './preferences';
import { usePreferences } from './usePreferences';

const texts = keys.account.preferences;
const PRIVACY_ANCHOR = '#otnotice-section-4533b736-d753-412c-9cc4-c99755ebdb0a';
/**
 * The order here is the order of the rows on the screen.
 */
const PreferenceFields: PreferenceName[] = ['biometrics', 'notifications', 'email', 'geo'];

/**
 * Biometrics take their label from the sensor: 'FaceID' gives the Face ID text and anything else,
 * an absent type included, gives the Touch ID text. The screen leaves the row out when there is no
 * type, so that fallback does not show up there.
 */
function getPreferenceSwitchLabel(name: PreferenceName, type?: BiometryType) {
  if (name !== 'biometrics') return string(texts[name]);
  return string(type === 'FaceID' ? texts.faceId : texts.touchId);
}

function PrivacyLink() {
  const navigator = useNavigator();
  const text = string(texts.privacy);
  // `toPrivacyNotice` returns the arguments of `open` as a list, hence the spread. The capitals
  // are for the opened notice, while the link keeps the text as translated.
  const handleOpenPrivacyModal = () =>
    void navigator.open(...toPrivacyNotice(text.toUpperCase(), PRIVACY_ANCHOR));

  return (
    <Pressable role="link" hitSlop={HIT_SLOP} onPress={handleOpenPrivacyModal}>
      <Text style={styles.link}>{text}</Text>
    </Pressable>
  );
}

export function AccountPreferences({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'account-preferences', 'account');
  const { values, biometricsAvailableType, hasFailed, onSwitchChange } = usePreferences();

  function renderPreferenceSwitch(name: PreferenceName) {
    // The type is also absent until the first read has finished, so this row can join the other
    // three a moment later.
    if (name === 'biometrics' && !biometricsAvailableType) return null;
    // One label serves twice: as visible text, which is hidden from screen readers, and as the
    // label of the switch, so that it is not read out twice.
    const label = getPreferenceSwitchLabel(name, biometricsAvailableType);
    return (
      <View key={name} style={styles.row}>
        <View style={styles.texts}>
          <Text aria-hidden style={[styles.label, !values[name] && styles.off]}>
            {label}
          </Text>
          {name === 'email' && <PrivacyLink />}
        </View>
        <ToggleButton
          label={label}
          value={values[name]}
          onPress={(value) => void onSwitchChange(name, value)}
        />
      </View>
    );
  }

  return (
    <ScreenWrapper componentId={componentId} screenTitle={string(texts.title)} scroll={false}>
      <View style={styles.rows}>{PreferenceFields.map(renderPreferenceSwitch)}</View>
      {hasFailed && (
        <View style={styles.error}>
          <Banner />
        </View>
      )}
    </ScreenWrapper>
  );
}

/**
 * `error` is positioned absolutely, so the banner lies over the rows and does not push them down
 * when it comes and goes.
 */
const styles = StyleSheet.create({
  rows: { gap: 30, paddingHorizontal: 20, paddingVertical: 30 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 15 },
  label: fontStyle('base', { fontFamily: fontTextMedium, fontSize: textSize.lead, lineHeight: 23 }),
  off: { color: palette.fieldsBorderPrimary },
  link: fontStyle('small', {
    fontSize: textSize.body,
    lineHeight: 23,
    textDecorationLine: 'underline',
    color: palette.fieldsBorderPrimary,
  }),
  error: { position: 'absolute', top: 0 },
});
