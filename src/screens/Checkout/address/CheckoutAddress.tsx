import { useState } from 'react';
import { View } from 'react-native';
import type { AccountAddress } from '@/commerce/records/address';
import { ShippingAddressForm } from '@/features/address/ShippingAddressForm';
import { useAddressDraft } from '@/features/address/useAddressDraft';
import type { CheckoutAddAddressRouteData } from '@/foundation/destinations/checkout';
import { toCheckoutAddAddress } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { removeEmptyKeys } from '@/foundation/utils/emptiness';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { EditLink } from '@/screens/Checkout/EditLink';
import { StepSpinner } from '@/screens/Checkout/StepSpinner';
import type { CheckoutAddressValues, SaveAddress } from '@/screens/Checkout/types';
import { useAppSelector } from '@/state/hooks';
import { getAccountAddresses, getIsLoggedIn } from '@/state/selectors/account';
import { AccountAddressList } from './AccountAddressList';
import { CheckoutAddressCard } from './CheckoutAddressCard';

interface CheckoutAddressProps {
  /** The basket's e-mail, else the account's. */
  email: string;
  error: string;
  savedAddress?: CheckoutAddressValues;
  accountAddressesLoading: boolean;
  shippingAddressPresetting: boolean;
  onSaveAddress: SaveAddress;
}

/** The first step of a checkout in which something is shipped. */
export function CheckoutAddress({
  email,
  error,
  savedAddress,
  onSaveAddress,
  ...props
}: CheckoutAddressProps) {
  const { open } = useNavigator();
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const addresses = useAppSelector(getAccountAddresses);
  const [isEditing, setOpenEditForm] = useState(false);
  const { draft, keepDraft, dropDraft } = useAddressDraft();
  // Joining starts the step anew, and its form is drawn before the old one has left what was typed.
  const [hasDraft, setHasDraft] = useState(Boolean(draft));
  if (draft && !hasDraft) setHasDraft(true);

  const handleSaveAddress = (address: CheckoutAddressValues, saveToAccount?: boolean) =>
    onSaveAddress(address, saveToAccount).then(() => {
      dropDraft();
      setOpenEditForm(false);
    }, logError);

  const handleSaveSelectedAddress = async (chosen?: AccountAddress) => {
    if (!chosen) setOpenEditForm(false);
    else if (chosen.address1 && chosen.city) await handleSaveAddress({ ...removeEmptyKeys(chosen), email });
  };

  const navigateToCreateAddress = () => {
    const data: CheckoutAddAddressRouteData = { onSaveAddress, setOpenEditForm, email };
    void open(...toCheckoutAddAddress(data));
  };

  function renderBody() {
    const spinner = <StepSpinner label={string(keys.checkout.steps.address)} />;
    if (props.shippingAddressPresetting) return spinner;
    if (savedAddress && !isEditing) return <CheckoutAddressCard address={savedAddress} />;
    if (isLoggedIn && props.accountAddressesLoading) return spinner;
    if (isLoggedIn && addresses?.length) {
      return (
        <AccountAddressList
          addresses={addresses}
          inUse={savedAddress}
          onAddAddress={navigateToCreateAddress}
          onSave={handleSaveSelectedAddress}
        />
      );
    }
    return (
      <ShippingAddressForm
        key={hasDraft ? 'draft' : 'blank'}
        initialValues={savedAddress ?? { ...draft, email: draft?.email || email }}
        addressError={error}
        enableSaveAddressCheckbox={isLoggedIn}
        onSubmit={handleSaveAddress}
        onLeave={keepDraft}
      />
    );
  }

  return (
    <View>
      {savedAddress && (
        <EditLink
          label={string(keys.accessibilityLabels.editShippingAddress)}
          onPress={() => setOpenEditForm(!isEditing)}
        />
      )}
      {renderBody()}
    </View>
  );
}
