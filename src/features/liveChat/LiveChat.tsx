/*
 * Offers the shopper a way to customer service, by chat if it is available and by phone if not.
 * LiveChat makes that choice and hands the same props to one of two components, which shape the
 * control for its place: a bare control inside a page, or a button under a heading. The two treat
 * the props differently, so a place that shows the chat may show nothing when there is only the
 * phone.
 */
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { displayDefaultGladlyChat } from '@/analytics/liveChat/gladly';
import { gladlyIsAvailable } from '@/analytics/liveChat/gladlyIsAvailable';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { phoneLink } from '@/foundation/links/phoneLink';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { linking } from '@/platform/linking/linking';

interface Props {
  /** A single control, for a place inside a page. */
  inline?: boolean;
  /** The block at the foot of an account screen. */
  accountPage?: boolean;
  /** Nothing is drawn in place of a missing chat. */
  disableTamselBrand?: boolean;
}

/**
 * The account screen differs only in its spacing; elsewhere the block gets a hairline above it to
 * part it from the page.
 */
function NeedHelp({ accountPage, children }: PropsWithChildren<Props>) {
  return (
    <View style={[styles.block, accountPage ? styles.onAccountPage : styles.onOtherPage]}>
      <Text role="heading" style={styles.heading}>
        {string(keys.accountDetails.needHelp)}
      </Text>
      {children}
    </View>
  );
}

/** Where there is no chat, customer service is called. */
function TamselLiveChatComponent({ inline, accountPage, disableTamselBrand }: Props) {
  // The translated text is both the label of the button and the number that is called, so a
  // translation without a number in it would break the call.
  const phone = string(keys.contactUsComponent.btnPhone);
  const button = (
    <CTAButton
      type={CTAButtonTypes.secondary}
      icon={assetsImages.phone}
      text={phone}
      handleOnPress={() => void linking.openURL(phoneLink(phone)).catch(logError)}
    />
  );

  // The order matters: disableTamselBrand hides even the inline button, and inline comes before
  // accountPage. With none of the three set, nothing is drawn.
  if (disableTamselBrand) return null;
  if (inline) return button;
  return accountPage ? <NeedHelp accountPage>{button}</NeedHelp> : null;
}

/**
 * Does not look at disableTamselBrand, which only matters when the chat is missing. Without inline
 * it draws the block on any page, and accountPage merely picks the spacing.
 */
function VevozaDuroduLiveChatComponent({ inline, accountPage }: Props) {
  const text = string(keys.contactUsComponent.btnChat);
  const label = string(keys.accessibilityLabels.liveChat);
  const onPress = () => void displayDefaultGladlyChat();

  if (inline) {
    return (
      <Pressable
        role="button"
        aria-label={label}
        onPress={onPress}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Text style={styles.linkText}>{text}</Text>
      </Pressable>
    );
  }
  return (
    <NeedHelp accountPage={accountPage}>
      <CTAButton
        type={CTAButtonTypes.secondary}
        icon={assetsImages.chat}
        text={text}
        accessibilityLabel={label}
        handleOnPress={onPress}
      />
    </NeedHelp>
  );
}

/** The way to customer service: the chat when it can be used, otherwise the phone. */
export function LiveChat(props: Props) {
  // This is an imported value and not state, so a change to it would not by itself draw the
  // component again.
  return gladlyIsAvailable ? (
    <VevozaDuroduLiveChatComponent {...props} />
  ) : (
    <TamselLiveChatComponent {...props} />
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', gap: 20, paddingHorizontal: 20 },
  onAccountPage: { paddingTop: 30, paddingBottom: 50 },
  onOtherPage: {
    paddingVertical: 70,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: palette.separatorPrimary,
  },
  heading: fontStyle('large', { letterSpacing: 0, textAlign: 'center' }),
  link: { alignSelf: 'stretch', minHeight: 44, justifyContent: 'center' },
  linkText: fontStyle('base', {
    fontSize: textSize.label,
    letterSpacing: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
    textDecorationLine: 'underline',
  }),
  pressed: { opacity: 0.7 },
});
