import { useState } from 'react';
import { Text, View } from 'react-native';
import type { AccountAddress, NormalizedAddress } from '@/commerce/records/address';
import { type Read, ReadState } from '@/components/ReadState/ReadState';
import { ShippingAddressForm } from '@/features/address/ShippingAddressForm';
import { useAddressDraft } from '@/features/address/useAddressDraft';
import { toCheckoutAddAddress } from '@/foundation/destinations/checkout';
import { keys, string } from '@/foundation/i18n/i18n';
import { removeEmptyKeys } from '@/foundation/utils/emptiness';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import { EditLink } from '@/screens/Checkout/EditLink';
import { StepSpinner } from '@/screens/Checkout/StepSpinner';
import type { CheckoutAddressValues, SaveAddress, StepEdit } from '@/screens/Checkout/types';
import { useAppSelector } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';
import { AccountAddressList } from './AccountAddressList';
import { AddAddressButton } from './AddAddressButton';
import { CheckoutAddressCard } from './CheckoutAddressCard';

interface CheckoutAddressProps {
  /** The basket's e-mail, else the account's. */
  email: string;
  /** Where the order goes. Absent until the step is finished. */
  savedAddress?: NormalizedAddress;
  edit?: StepEdit;
  accountAddressesLoading: boolean;
  /** A member's. */
  addressBook: Read<AccountAddress[]>;
  shippingAddressPresetting: boolean;
  onSaveAddress: SaveAddress;
}

/** The first step of a checkout in which something is shipped. */
export function CheckoutAddress({
  email,
  savedAddress,
  edit,
  onSaveAddress,
  ...props
}: CheckoutAddressProps) {
  const { open } = useNavigator();
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const { draft, keepDraft, dropDraft } = useAddressDraft();
  // Joining starts the step anew, and its form is drawn before the old one has left what was typed.
  const [hasDraft, setHasDraft] = useState(Boolean(draft));
  if (draft && !hasDraft) setHasDraft(true);

  const handleSaveAddress = async (address: CheckoutAddressValues, saveToAccount?: boolean) => {
    await onSaveAddress(address, saveToAccount);
    // A guest who joins gets a new basket, which has no address yet.
    if (isLoggedIn) dropDraft();
  };

  const handleSaveSelectedAddress = async (chosen: AccountAddress) => {
    const { address1, city, stateCode, postalCode } = chosen;
    // The basket takes one without a state, and the order is then refused after all the steps.
    if (!address1 || !city || !stateCode || !postalCode) throw new Error('The saved address is incomplete');
    await handleSaveAddress({ ...removeEmptyKeys(chosen), email });
  };

  const addAddress = () => open(...toCheckoutAddAddress({ onSaveAddress, email }));

  function renderBody() {
    const spinner = <StepSpinner label={string(keys.checkout.steps.address)} />;
    if (props.shippingAddressPresetting) return spinner;
    if (savedAddress && !edit?.isOpen) {
      return (
        <CheckoutAddressCard address={savedAddress}>
          <Text style={checkoutStyles.text}>{email}</Text>
        </CheckoutAddressCard>
      );
    }
    if (isLoggedIn && props.accountAddressesLoading) return spinner;
    const { addressBook } = props;
    if (isLoggedIn && addressBook.data?.length !== 0) {
      return (
        <>
          <ReadState read={addressBook} ghost={spinner}>
            {(addresses) => (
              <AccountAddressList
                addresses={addresses}
                inUse={savedAddress}
                onAddAddress={addAddress}
                onSave={handleSaveSelectedAddress}
                onKeep={edit?.toggle}
              />
            )}
          </ReadState>
          {/* Nobody has to wait for the others. */}
          {!addressBook.data && addressBook.error ? <AddAddressButton onPress={addAddress} /> : null}
        </>
      );
    }
    return (
      <ShippingAddressForm
        key={hasDraft ? 'draft' : 'blank'}
        initialValues={savedAddress ? { ...savedAddress, email } : { ...draft, email: draft?.email || email }}
        enableSaveAddressCheckbox={isLoggedIn}
        onSubmit={handleSaveAddress}
        onLeave={keepDraft}
      />
    );
  }

  return (
    <View>
      {edit && (
        <EditLink
          label={string(keys.accessibilityLabels.editShippingAddress)}
          isOpen={edit.isOpen}
          onPress={edit.toggle}
        />
      )}
      {renderBody()}
    </View>
  );
}
