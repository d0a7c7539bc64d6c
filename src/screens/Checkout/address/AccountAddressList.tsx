import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSameAddress } from '@/commerce/address/isSameAddress';
import type { AccountAddress } from '@/commerce/records/address';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { ErrorLine } from '@/components/FormTextInput/ErrorLine';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { useFormError } from '@/foundation/forms/useFormError';
import { keys, string } from '@/foundation/i18n/i18n';
import type { CheckoutAddressValues } from '@/screens/Checkout/types';
import { AddAddressButton } from './AddAddressButton';
import { CheckoutAddressCard } from './CheckoutAddressCard';

interface AccountAddressListProps {
  addresses: AccountAddress[];
  /** The address that the order is going to. */
  inUse?: CheckoutAddressValues;
  onAddAddress: () => void;
  /** Rejects when the address was not saved, and the list says so. */
  onSave: (chosen: AccountAddress) => Promise<void>;
  /** Leaves the address in use as it is. Absent where there is none. */
  onKeep?: () => void;
}

const texts = keys.deliveryAddressComponent;

/** Never another address than the one in use, as a save without a choice would replace it. */
function preselectAccountAddress(addresses: AccountAddress[], inUse?: CheckoutAddressValues) {
  if (inUse) return addresses.find((address) => isSameAddress(address, inUse));
  return addresses.length === 1 ? addresses[0] : addresses.find(({ preferred }) => preferred);
}

/** A member's address book to choose from. */
export function AccountAddressList({ addresses, inUse, ...props }: AccountAddressListProps) {
  const [pressed, setPressed] = useState<AccountAddress>();
  const [isSaving, setSaving] = useState(false);
  // One that has left the book meanwhile is replaced by the shopper, and by nobody else.
  const chosen = pressed
    ? addresses.find(({ id }) => id === pressed.id)
    : preselectAccountAddress(addresses, inUse);
  const [failure, setFailure] = useFormError(chosen?.id);

  const save = async () => {
    if (!chosen)
      return !pressed && props.onKeep ? props.onKeep() : setFailure(string(texts.chooseAddress), undefined);
    setFailure('', chosen.id);
    setSaving(true);
    await props
      .onSave(chosen)
      .catch((error) => setFailure(explainFailure(error, string(keys.errors.saveAddress)), chosen.id));
    setSaving(false);
  };

  return (
    <View style={styles.list}>
      <View role="radiogroup" style={styles.cards}>
        {addresses.map((address) => (
          <CheckoutAddressCard
            key={address.id}
            address={address}
            isChosen={address === chosen}
            handleChangeSelectedAddress={setPressed}
          />
        ))}
      </View>
      <AddAddressButton disabled={isSaving} onPress={props.onAddAddress} />
      <ErrorLine message={pressed && !chosen ? string(texts.addressGone) : failure} />
      <CTAButton text={string(keys.checkout.saveContinue)} enableLoading handleOnPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  cards: { gap: 12, marginBottom: 10 },
});
