/*
 * Draws the ways to get in touch as a column of buttons: chat where the brand has it, then email
 * and phone. The press handlers need nothing from the component, so they are plain functions that
 * hand over to the chat module or to the link opener. The buttons share one wrapper that fixes
 * their type and title style.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import { displayDefaultGladlyChat } from '@/analytics/liveChat/gladly';
import { CTAButton, type CTAButtonProps } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { brandRules } from '@/foundation/brand/brandRules';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { phoneLink } from '@/foundation/links/phoneLink';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { env } from '@/framework/env/env';
import { linking } from '@/platform/linking/linking';

const texts = keys.contactUsComponent;

const handleChatPress = () => void displayDefaultGladlyChat();
/**
 * A rejected open is logged here, so a press does not end in an unhandled rejection.
 */
const handleEmailPress = () => linking.openURL(`mailto:${env.app.contactEmail}`).catch(logError);
/**
 * The number to call is taken from the button's own translated text, so a change to that text also
 * changes where the call goes.
 */
const handlePhonePress = () => linking.openURL(phoneLink(string(texts.btnPhone))).catch(logError);

const ContactButton = (props: Pick<CTAButtonProps, 'icon' | 'text' | 'dtActionName' | 'handleOnPress'>) => (
  <CTAButton {...props} type={CTAButtonTypes.secondary} styleText={styles.title} />
);

export const ContactButtons = () => (
  <View style={styles.buttons}>
    {brandRules.hasLiveChat && (
      <ContactButton icon={assetsImages.chat} text={string(texts.btnChat)} handleOnPress={handleChatPress} />
    )}
    <ContactButton
      icon={assetsImages.email}
      text={string(texts.btnEmail)}
      dtActionName={string(keys.dtCustomActions.contactUsEmail)}
      handleOnPress={handleEmailPress}
    />
    <ContactButton
      icon={assetsImages.phone}
      text={string(texts.btnPhone)}
      dtActionName={string(keys.dtCustomActions.contactUsPhone)}
      handleOnPress={handlePhonePress}
    />
  </View>
);

/**
 * One brand leaves the title as the button draws it, while the other sets its font and line
 * height.
 */
const styles = StyleSheet.create({
  buttons: { gap: 10, marginTop: 10 },
  title: getBrandObject<TextStyle>({
    vevozadurodu: {},
    tamsel: { fontFamily: fontTextMedium, lineHeight: 18 },
  }),
});
