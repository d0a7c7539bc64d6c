/*
 * Lists a member's saved payment cards, deletes them and opens the modal for a new one.
 * `PaymentMethods` registers the appearance and puts `Wallet` behind `MembersOnly`. `Wallet` keeps
 * no copy of the cards: it draws what the store's account holds and passes `dispatch` to the calls
 * that fetch and delete.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ReadState } from '@/components/ReadState/ReadState';
import { useFreshRead } from '@/components/ReadState/useFreshRead';
import { Banner } from '@/features/account/forms/Banner';
import { MembersOnly } from '@/features/account/MembersOnly';
import { CardLine } from '@/features/account/saved/listParts';
import { logError } from '@/foundation/errors/logError';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { sayRemoved } from '@/foundation/utils/sayRemoved';
import { useModals } from '@/framework/modals/useModals';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { deleteSavedPayment, fetchSavedPayments } from '@/state/account/savedPayments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { NewPaymentMethodModal } from './NewPaymentMethodModal';
import { SavedPayment } from './SavedPayment';

/**
 * A record without an id or without card details is left out of the list, as it could not be
 * deleted or drawn.
 */
function Wallet() {
  const dispatch = useAppDispatch();
  const read = useFreshRead(
    'savedPayments',
    useAppSelector((state) => getAccount(state)?.paymentInstruments),
    () => fetchSavedPayments(dispatch),
  );
  const modals = useModals();
  const [hasFailed, setFailed] = useTimedFlag();

  // Errors end here, so the promise that the row's button gets resolves whether or not the card
  // was deleted. The row supplies `name`, and the list binds `id`.
  async function handleDelete(id: string, name: string) {
    // Takes down the banner of an earlier failure before the new attempt.
    setFailed(false);
    try {
      await deleteSavedPayment(dispatch, id);
      // Reached only when the delete went through, so a failed one is never announced as a
      // removal.
      sayRemoved(name);
    } catch (error) {
      logError(error);
      setFailed(true);
    }
  }
  const openNewPaymentModal = () => modals.showModal(NewPaymentMethodModal);

  return (
    <>
      {hasFailed && <Banner />}
      <ScrollView
        style={styles.screen}
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
      >
        <ReadState read={read} failure={string(keys.errors.paymentsSaved)}>
          {(cards) =>
            cards.map(({ id, paymentCard }) =>
              id && paymentCard ? (
                <SavedPayment key={id} card={paymentCard} onDelete={(name) => handleDelete(id, name)} />
              ) : null,
            )
          }
        </ReadState>
        <Pressable role="button" style={styles.add} onPress={openNewPaymentModal}>
          <CardLine>{string(keys.paymentMethodComponent.addNewPayment)}</CardLine>
        </Pressable>
      </ScrollView>
    </>
  );
}

/**
 * `Wallet` is a component of its own so that its hooks, and with them the read of the cards, run
 * only once `MembersOnly` renders its children.
 */
export function PaymentMethods({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'payments-methods', 'account');
  return (
    <MembersOnly>
      <Wallet />
    </MembersOnly>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: palette.systemBackgroundPrimary },
  list: { paddingHorizontal: 20 },
  add: { paddingVertical: 24, borderBottomWidth: 1, borderBottomColor: palette.dividerPrimary },
});
