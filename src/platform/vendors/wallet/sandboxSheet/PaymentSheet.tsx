/*
 * Draws a simulated payment sheet from a session object. The session holds the phase, amounts,
 * contact and shipping option; the sheet subscribes to it and passes presses back as session
 * calls. It keeps no payment state itself, so what is shown changes only when the session
 * publishes a new state.
 */
import { useSyncExternalStore } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { SheetHeader } from '@/platform/simulator/SheetHeader';
import { systemLook } from '@/platform/simulator/systemLook';
import type { PaymentContact, PaymentItem } from '@/platform/vendors/wallet/types';
import { Card, ChoiceCard, Lines } from './ChoiceCard';
import { sampleCard } from './sampleWallet';
import type { SheetPhase, SheetSession } from './types';

/**
 * There is no text for `ready`, because the pay button takes the place of the status then.
 */
const STATUS: Partial<Record<SheetPhase, string>> = {
  updating: 'Updating',
  refused: 'Check your shipping details',
  processing: 'Processing',
  success: 'Done',
  fail: 'Payment Not Completed',
};

/**
 * The amount is converted to a number before formatting, so a value of "12.5" in USD shows as
 * "$12.50".
 */
const money = ({ amount }: PaymentItem) =>
  Number(amount.value).toLocaleString('en-US', { style: 'currency', currency: amount.currency });

/**
 * A street may span several lines, and they are joined to fit the card: "1 Main St\nApt 2" becomes
 * "1 Main St, Apt 2".
 */
const describe = ({ name, postalAddress: address }: PaymentContact) => ({
  title: `${name?.givenName} ${name?.familyName}`,
  detail: `${address?.street?.replace(/\n/g, ', ')}, ${address?.city} ${address?.state} ${address?.postalCode}`,
});

/**
 * Fills the same 50-point strip in every phase, so the sheet does not jump when the button gives
 * way to a status. Only `ready` offers payment.
 */
function Action({ phase, onPay }: { phase: SheetPhase; onPay(): void }) {
  if (phase === 'ready') {
    return (
      <Pressable role="button" style={[styles.action, styles.pay]} onPress={onPay}>
        <Text style={styles.payText}>Pay with Face ID</Text>
      </Pressable>
    );
  }
  // Both outcomes use the failure colour, though after `refused` the shopper can still change the
  // shipping choices.
  const hasFailed = phase === 'refused' || phase === 'fail';
  return (
    <View role="status" style={styles.action}>
      {(phase === 'updating' || phase === 'processing') && (
        <ActivityIndicator aria-hidden color={systemLook.accent} />
      )}
      <Text style={[styles.status, hasFailed && styles.failure]}>{STATUS[phase]}</Text>
    </View>
  );
}

/** Looks like the system's payment sheet. */
export function PaymentSheet({ session }: { session: SheetSession }) {
  // The session's functions are handed over detached, here and on the buttons, so they must not
  // depend on `this`. `getState` must return the same object until the state changes, or React
  // would keep rendering.
  const { phase, details, contact, shippingOption } = useSyncExternalStore(
    session.subscribe,
    session.getState,
  );
  // Choices stay open after a refusal, since picking another address or method is how the shopper
  // answers it. They are locked while the session is updating or processing, and once it has
  // succeeded or failed.
  const disabled = phase !== 'ready' && phase !== 'refused';

  return (
    <>
      <SheetHeader title="Apple Pay" closeText="Cancel" onClose={session.cancel} />
      <View style={styles.body}>
        <Card>
          <View style={styles.cardArt} />
          <Lines title={sampleCard.displayName} detail="Sandbox card: no money moves" />
        </Card>
        <Card>
          <Lines caption="Contact" title={contact.emailAddress ?? ''} />
        </Card>
        {session.requestShipping && (
          <>
            <ChoiceCard
              caption="Ship to"
              disabled={disabled}
              choices={session.contacts.map((each) => ({
                ...describe(each),
                isChosen: each === contact,
                // The contact is marked as chosen by identity, so the session state must hold the
                // very object from `session.contacts`; an equal copy would leave the card showing
                // "…".
                onChoose: () => session.chooseContact(each),
              }))}
            />
            <ChoiceCard
              caption="Shipping method"
              disabled={disabled || !shippingOption}
              choices={(details.shippingOptions ?? []).map((option) => ({
                title: `${option.label} · ${money(option)}`,
                detail: option.detail,
                isChosen: option.id === shippingOption,
                // Shipping options are matched by id instead, so the details may be replaced with
                // new objects without losing the selection.
                onChoose: () => session.chooseShippingOption(option.id),
              }))}
            />
          </>
        )}
        <View style={styles.amounts}>
          {details.displayItems.map((item) => (
            <View key={item.label} style={styles.amount}>
              <Text style={styles.item}>{item.label}</Text>
              <Text style={styles.item}>{money(item)}</Text>
            </View>
          ))}
          <View style={styles.amount}>
            <Text style={styles.payee}>Pay {details.total.label}</Text>
            <Text testID="wallet-total" style={styles.total}>
              {money(details.total)}
            </Text>
          </View>
        </View>
        <Action phase={phase} onPay={session.authorize} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 8, padding: 16 },
  cardArt: { width: 44, height: 28, borderRadius: 4, backgroundColor: '#1A3A8F' },
  amounts: { gap: 4, paddingHorizontal: 4, paddingVertical: 8 },
  amount: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  item: { fontSize: 13, color: systemLook.secondaryText },
  payee: { fontSize: 15, color: systemLook.text },
  total: { fontSize: 26, fontWeight: '600', color: systemLook.text },
  action: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  pay: { borderRadius: 12, backgroundColor: systemLook.accent },
  payText: { fontSize: 17, fontWeight: '600', color: systemLook.card },
  status: { fontSize: 17, color: systemLook.text },
  failure: { color: systemLook.destructive },
});
