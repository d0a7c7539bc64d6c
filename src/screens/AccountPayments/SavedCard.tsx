/*
 * Draws one saved card with its holder, logo, name and expiry, and offers the actions that apply
 * to it. The presses go back to the parent with the card's id and its display name, which is later
 * used to say what was done.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import { AccountCard, type CardAction } from '@/features/account/saved/AccountCard';
import { CardLine } from '@/features/account/saved/listParts';
import { describeCard } from '@/features/payment/describeCard';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

const texts = keys.account.payments;

interface SavedCardProps {
  instrument: SavedPaymentMethod;
  /**
   * Set by the parent for a failed delete; expiry is worked out here and adds to it.
   */
  hasError: boolean;
  onDelete: (id: string, name: string) => void;
  onMakeDefault: (id: string, name: string) => void;
}

export function SavedCard({ instrument, hasError, onDelete, onMakeDefault }: SavedCardProps) {
  const { id, paymentCard, defaultPaymentCard } = instrument;
  // Without an id neither action could name its card, and without card details there is nothing to
  // describe, so such an instrument takes no room in the list. The check also has to come before
  // describeCard, and it narrows both values for the code below.
  if (!id || !paymentCard) return null;
  const { holder, logo, name, expiry } = describeCard(paymentCard);
  const isExpired = paymentCard.creditCardExpired;

  // A default card gets one action, delete; another card gets two, delete and then make default.
  // Spreading an empty array adds nothing, so no blank entry reaches the card.
  const actions: CardAction[] = [
    { title: string(texts.actions.delete), icon: assetsImages.close, onPress: () => onDelete(id, name) },
    ...(defaultPaymentCard
      ? []
      : [{ title: string(texts.actions.makeDefault), onPress: () => onMakeDefault(id, name) }]),
  ];

  const expiredInfo = (
    <View style={styles.expired}>
      <Image source={assetsImages.error} resizeMode="contain" style={styles.expiredIcon} />
      <Text style={styles.expiredText}>{string(texts.cardExpired)}</Text>
    </View>
  );

  // An expired card is marked as an error even when nothing went wrong with a request, but only
  // expiry adds the footer text. A failed delete on a valid card therefore gets the mark alone,
  // with its message shown above the list.
  return (
    <AccountCard
      name={name}
      actions={actions}
      accentBg={defaultPaymentCard}
      hasError={hasError || isExpired}
      footer={isExpired && expiredInfo}
    >
      <CardLine isName>{holder}</CardLine>
      {logo && <Image source={logo} resizeMode="contain" style={styles.logo} />}
      <CardLine>{name}</CardLine>
      <CardLine>{expiry}</CardLine>
    </AccountCard>
  );
}

const styles = StyleSheet.create({
  logo: { width: 43, height: 28, marginBottom: 6 },
  expired: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  expiredIcon: { width: 14, height: 14 },
  expiredText: { flexShrink: 1, fontFamily: fontText, fontSize: textSize.label, color: palette.textError },
});
