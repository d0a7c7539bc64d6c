/*
 * Lists changes that a member can make to their account, each with a real screen's hook fitted to
 * one common shape. A run prepares the input, submits it and reads from the screen whether it
 * shows an error or is still loading. `tookEffect` then tells from the sandbox shop's records, and
 * in one case also from the app's state, whether the change was really made, so that what the
 * screen claims can be compared with it.
 */
import type { FormikProps } from 'formik';
import { getEmailPassword } from '@/commerce/storage/credentials';
import { useNewCard } from '@/features/account/forms/useNewCard';
import { useNotifyRequest } from '@/features/product/Notify/useNotifyRequest';
import { useResetPassword } from '@/features/signIn/reset/useResetPassword';
import { useMyStore } from '@/features/stores/card/useMyStore';
import { doNothing } from '@/foundation/utils/noop';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { passwordMatches } from '@/sandbox/shop/customers/passwords';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Member } from '@/sandbox/shop/types';
import { useAccountPayments } from '@/screens/AccountPayments/useAccountPayments';
import { useProfileForm } from '@/screens/AccountProfile/useProfileForm';
import { useAddressBook } from '@/screens/AddressBook/useAddressBook';
import { useDeliveryAddress } from '@/screens/DeliveryAddress/useDeliveryAddress';
import { useManagePassword } from '@/screens/ManagePassword/useManagePassword';
import { savedStoreSelector } from '@/state/selectors/bopis';
import type { AppState } from '@/state/types';
import { newYorkAddress } from '@/testing/commerce';
import { aProduct } from '@/testing/records';
import { sandbox } from '@/testing/sandbox';

/** What every screen that changes the account has in common. */
interface ChangeScreen {
  /** Types the input, or opens the confirmation sheet. */
  prepare(): unknown;
  /**
   * Each render makes a new object, so read the screen again after `prepare`; an older one holds
   * the handlers and values of its own render.
   */
  submit(): Promise<unknown>;
  showsError: boolean;
  isLoading: boolean;
  /** What the form holds now. */
  input?: object;
}

export interface AccountChange {
  name: string;
  /** A form closes its screen, or calls `onSaved`. A list has no input, and shows success by showing no error. */
  useScreen(onSaved: () => void): ChangeScreen;
  /** The shop's record, and what the app's other screens go by. */
  tookEffect(member: Member, state: AppState): boolean;
  /** The backend may answer with a page, from which a gateway's can't be told. */
  takesAnyAnswer?: boolean;
  /** What else must hold once the screen has shown success. */
  expectAfterSuccess?(): Promise<void>;
}

const { member, cards } = shopSamples;
const NEW_PASSWORD = 'Another#9753';
const NEW_EMAIL = 'maya@example.org';
/**
 * Used both for the hook's call and in `tookEffect`, so the two speak of the same variant.
 */
const SOLD_OUT = {
  selectedProduct: aProduct(),
  selectedVariant: { id: samples.polo.soldOutVariantId, priceType: 'basic' as const, optionValues: [] },
};

/**
 * Fits a Formik form to the common shape. `typed` names just the fields to fill and the others
 * keep their initial values, so editing an address types `address1` alone.
 */
const formScreen = <Values extends object>(
  form: Pick<FormikProps<Values>, 'values' | 'setFieldValue' | 'submitForm' | 'isSubmitting'>,
  typed: Partial<Values>,
  showsError: boolean,
) => ({
  prepare: () => Promise.all(Object.entries(typed).map(([name, text]) => form.setFieldValue(name, text))),
  submit: form.submitForm,
  showsError,
  isLoading: form.isSubmitting,
  input: form.values,
});

/**
 * Drives a confirmation sheet instead of a form: `prepare` asks for the action, and `submit`
 * confirms it on the sheet.
 */
function useAddressAction(action: 'handleRemove' | 'handleMakeDefault', id: string): ChangeScreen {
  const book = useAddressBook();
  const address = book.read.data?.find((each) => each.id === id);
  return {
    // Until the book has loaded, `address` is undefined and this does nothing, so the screen must
    // have settled first.
    prepare: () => address && book[action](address),
    submit: book.sheet.onConfirmPromise,
    showsError: book.hasFailed,
    isLoading: false,
  };
}

/**
 * Works like the address action, but passes the id on without looking it up in the list. An error
 * counts whether the list or its sheet reports it, and loading lasts until the read has data or an
 * error.
 */
function useCardAction(action: 'onDelete' | 'handleSelectDefaultCard', id: string): ChangeScreen {
  const list = useAccountPayments();
  return {
    prepare: () => list[action](id, id),
    submit: list.sheet.onConfirmPromise,
    showsError: Boolean(list.problem) || list.sheet.hasFailed,
    isLoading: !list.read.data && !list.read.error,
  };
}

/**
 * The id of an address is its name, such as "Home".
 */
const hasAddress = ({ addresses }: Member, name: string) => addresses.some(({ id }) => id === name);

/**
 * The entries do not build on one another: editing an address needs "Home", which deleting
 * removes, so each one counts on the sample account as it was at the start.
 */
export const accountChanges: AccountChange[] = [
  {
    name: 'adding an address',
    useScreen() {
      const { form, failure } = useDeliveryAddress(undefined);
      return formScreen(form, { ...newYorkAddress, title: 'Cabin' }, Boolean(failure));
    },
    // Exactly one may exist. The prefix also catches a copy under a longer id, such as "Cabin 2",
    // so an address that was added twice fails here.
    tookEffect: ({ addresses }) => addresses.filter(({ id }) => id.startsWith('Cabin')).length === 1,
  },
  {
    name: 'editing an address',
    useScreen() {
      const { form, failure } = useDeliveryAddress('Home');
      return formScreen(form, { address1: '9 Elm St' }, Boolean(failure));
    },
    // Looks at the first address, so "Home" must lead the member's list.
    tookEffect: ({ addresses }) => addresses[0]?.address.address1 === '9 Elm St',
  },
  {
    name: 'making an address the default',
    useScreen: () => useAddressAction('handleMakeDefault', 'Mom'),
    tookEffect: ({ preferredAddressId }) => preferredAddressId === 'Mom',
  },
  {
    name: 'deleting the default address',
    useScreen: () => useAddressAction('handleRemove', 'Home'),
    // Deleting the default must also pass the default on, here to "Studio".
    tookEffect: (account) => !hasAddress(account, 'Home') && account.preferredAddressId === 'Studio',
  },
  {
    name: 'adding a card',
    useScreen() {
      const { form, hasFailed, save } = useNewCard();
      const card = {
        cardNumber: cards.amex,
        name: 'Maya Lind',
        expMonth: '03',
        expYear: '45',
        securityCode: '8317',
      };
      // `submit` stands after the spread, so the hook's `save` replaces the form's own submit.
      return { ...formScreen(form, card, hasFailed), submit: save };
    },
    // Counts by holder, so the same card saved twice gives 2 and fails.
    tookEffect: (account) => account.cards.filter(({ holder }) => holder === 'Maya Lind').length === 1,
  },
  {
    name: 'making a card the default',
    useScreen: () => useCardAction('handleSelectDefaultCard', 'master'),
    tookEffect: ({ defaultCardId }) => defaultCardId === 'master',
  },
  {
    name: 'deleting a card',
    useScreen: () => useCardAction('onDelete', 'master'),
    // Also true of an empty list, as `every` is.
    tookEffect: (account) => account.cards.every(({ id }) => id !== 'master'),
  },
  {
    name: 'changing the password',
    useScreen(onSaved) {
      const { form, failure } = useManagePassword(onSaved);
      const typed = {
        currentPassword: member.password,
        newPassword: NEW_PASSWORD,
        confirmation: NEW_PASSWORD,
      };
      // An outage must not be blamed on the password.
      return formScreen(form, typed, Boolean(failure?.startsWith('Something went wrong')));
    },
    // The record holds a hash, so the new password is matched against it and can't be compared
    // directly.
    tookEffect: ({ passwordHash }) => passwordMatches(NEW_PASSWORD, passwordHash),
    // The credentials stored on the device must follow the change, or they would no longer fit the
    // account.
    expectAfterSuccess: async () =>
      expect(await getEmailPassword()).toEqual({ email: member.email, password: NEW_PASSWORD }),
  },
  {
    name: 'changing the profile',
    useScreen(onSaved) {
      const { form, hasFailed } = useProfileForm(onSaved);
      return formScreen(form, { email: NEW_EMAIL, c_month: '2', c_day: '9', gender: '2' }, hasFailed);
    },
    // The form takes text and the record holds a number: "9" typed as the day must arrive as 9.
    tookEffect: ({ email, profile }) => email === NEW_EMAIL && profile.c_day === 9,
    expectAfterSuccess: async () =>
      expect(await getEmailPassword()).toEqual({ email: NEW_EMAIL, password: member.password }),
  },
  {
    name: 'asking for a new password',
    useScreen(onSaved) {
      const { form, formError } = useResetPassword('', onSaved);
      // An outage must not be blamed on the address.
      return formScreen(form, { email: member.email }, formError.startsWith('Something went wrong'));
    },
    // Asks the shop's list of resets, not the member's record; a request that was made twice
    // passes too.
    tookEffect: () => sandbox().shop.passwordResets.includes(member.email),
  },
  {
    name: 'asking for a back-in-stock notice',
    useScreen() {
      const { submit, errorSubmitting } = useNotifyRequest(SOLD_OUT);
      return {
        prepare: doNothing,
        // There is no form to fill: the email goes straight into the call.
        submit: () => submit(member.email),
        showsError: Boolean(errorSubmitting),
        isLoading: false,
      };
    },
    tookEffect: () =>
      sandbox().shop.notifyMeSignUps.some(({ variantId }) => variantId === SOLD_OUT.selectedVariant.id),
    takesAnyAnswer: true,
  },
  {
    name: 'choosing an own store',
    // A store that is neither the member's own nor being saved counts as an error. That is also
    // the state before the press, so `showsError` means something only after `submit`.
    useScreen() {
      const { isMyStore, isSaving, onMakeStorePress } = useMyStore(sampleStores.stocked);
      return {
        prepare: doNothing,
        // The button of the own store can't be pressed.
        submit: async () => isMyStore || onMakeStorePress(),
        showsError: !isMyStore && !isSaving,
        isLoading: isSaving,
      };
    },
    // The shop's profile and the app's state must both name the store; one without the other is
    // not enough.
    tookEffect: ({ profile }, state) =>
      profile.c_mystore === sampleStores.stocked && savedStoreSelector(state)?.id === sampleStores.stocked,
  },
];
