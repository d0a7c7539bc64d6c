/*
 * Lists the saved cards, the default one first under its own heading, with a button for adding
 * another. A hook supplies the cards, the error text and the confirmation sheet; this component
 * draws them and scrolls to the error when one appears. Delete and make-default presses travel
 * from a card to the hook, which asks for confirmation through the sheet drawn at the end.
 */
import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { ReadState } from '@/components/ReadState/ReadState';
import { FormBody } from '@/features/account/forms/FormBody';
import { FormFooter } from '@/features/account/forms/FormFooter';
import { ConfirmCtaModal } from '@/features/account/saved/ConfirmCtaModal';
import { NothingSaved, SectionTitle } from '@/features/account/saved/listParts';
import { toAddCreditCard } from '@/foundation/destinations/account';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { SavedCard } from './SavedCard';
import { useAccountPayments } from './useAccountPayments';

const texts = keys.account.payments;

export function AccountPaymentsComponent() {
  const navigator = useNavigator();
  const { read, defaultCard, otherCards, problem, undeletedId, sheet, onDelete, handleSelectDefaultCard } =
    useAccountPayments();
  // Empty until the read has cards to show, since the scrolling body is rendered only then; hence
  // the optional call below.
  const list = useRef<ScrollView>(null);

  // The message stands above the cards, and its card may be the last of many.
  useEffect(() => {
    // Runs when the text changes, not on each render. A second failed delete scrolls again because
    // the hook clears the failed id before it retries, so the message goes away and comes back.
    if (problem) list.current?.scrollTo({ y: 0 });
  }, [problem]);

  // The check for undefined matters: with no failed delete, undeletedId is undefined too, and a
  // card without an id would otherwise be marked as failed.
  const renderCard = (instrument: SavedPaymentMethod) => (
    <SavedCard
      key={instrument.id}
      instrument={instrument}
      hasError={instrument.id !== undefined && instrument.id === undeletedId}
      onDelete={onDelete}
      onMakeDefault={handleSelectDefaultCard}
    />
  );

  // The footer stands outside the read, so a card can be added even when the list is empty or
  // failed to load.
  return (
    <>
      <ReadState
        read={read}
        failure={string(keys.errors.paymentsSaved)}
        empty={<NothingSaved>{string(texts.noSavedPayments)}</NothingSaved>}
      >
        {() => (
          <FormBody ref={list}>
            {problem && <TextInputError errorsMessage={problem} errorContainerStyle={styles.problem} />}
            {defaultCard && <SectionTitle>{string(texts.defaultPayment)}</SectionTitle>}
            {defaultCard && renderCard(defaultCard)}
            {otherCards.length > 0 && <SectionTitle>{string(texts.otherPayments)}</SectionTitle>}
            {otherCards.map(renderCard)}
          </FormBody>
        )}
      </ReadState>
      <FormFooter
        text={string(texts.addCreditCard)}
        dtActionName={string(keys.dtCustomActions.addCreditCard)}
        handleOnPress={() => navigator.open(...toAddCreditCard())}
      />
      <ConfirmCtaModal {...sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  problem: { marginTop: 0, marginBottom: 16 },
});
