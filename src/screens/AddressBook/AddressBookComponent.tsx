/*
 * Draws the saved addresses as cards, the preferred one under a title of its own and the rest
 * below. The hook supplies the read, the failure flag and the props of the confirmation sheet. A
 * card's delete or make-default button only hands its address to the hook, which asks through that
 * sheet before it changes anything; adding and editing open the delivery address instead. The
 * footer and the sheet stand outside the read state, so they do not depend on how the read went.
 */
import { partition } from 'es-toolkit/array/partition';
import type { AccountAddress } from '@/commerce/records/address';
import { ReadState } from '@/components/ReadState/ReadState';
import { Banner } from '@/features/account/forms/Banner';
import { FormBody } from '@/features/account/forms/FormBody';
import { FormFooter } from '@/features/account/forms/FormFooter';
import { AccountCard, type CardAction } from '@/features/account/saved/AccountCard';
import { ConfirmCtaModal } from '@/features/account/saved/ConfirmCtaModal';
import { CardLine, NothingSaved, SectionTitle } from '@/features/account/saved/listParts';
import { toDeliveryAddress } from '@/foundation/destinations/account';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAddressBook } from './useAddressBook';

const texts = keys.account.accountAddresses;

/**
 * Each missing part of the city line becomes empty text, as a template would otherwise print
 * "undefined". The city Boston, the state "ma" and the code 02110 give "Boston, MA 02110".
 */
function AddressDescription({ id, fullName, address1, city, stateCode, postalCode, phone }: AccountAddress) {
  return (
    <>
      <CardLine isName>{id}</CardLine>
      <CardLine>{fullName}</CardLine>
      <CardLine>{address1}</CardLine>
      <CardLine>{`${city ?? ''}, ${stateCode?.toUpperCase() ?? ''} ${postalCode ?? ''}`}</CardLine>
      <CardLine>{phone}</CardLine>
    </>
  );
}

export function AddressBookComponent() {
  const navigator = useNavigator();
  const { read, hasFailed, sheet, handleRemove, handleMakeDefault } = useAddressBook();

  // A preferred address gets two buttons and another gets three, since the default has nothing to
  // gain from being made the default again.
  const initAddressActions = (address: AccountAddress): CardAction[] => [
    {
      title: string(texts.actions.edit),
      icon: assetsImages.edit,
      // The destination is a list of arguments, hence the spread. The id makes it an edit; the
      // footer calls the same helper without one to add an address.
      onPress: () => navigator.open(...toDeliveryAddress({ addressId: address.id })),
    },
    { title: string(texts.actions.delete), icon: assetsImages.close, onPress: () => handleRemove(address) },
    ...(address.preferred
      ? []
      : [{ title: string(texts.actions.makeDefault), onPress: () => handleMakeDefault(address) }]),
  ];

  const renderCard = (address: AccountAddress) => (
    <AccountCard
      key={address.id}
      name={address.id ?? ''}
      accentBg={address.preferred}
      actions={initAddressActions(address)}
    >
      <AddressDescription {...address} />
    </AccountCard>
  );

  return (
    <>
      <ReadState
        read={read}
        empty={<NothingSaved>{string(keys.addressBookComponent.noSavedAddress)}</NothingSaved>}
      >
        {(addresses) => {
          // Both groups keep the order of the read, and an address whose flag is missing counts
          // among the others. With B preferred, A, B, C become [B] and [A, C]. A group with
          // nothing in it gets no title.
          const [preferred, others] = partition(addresses, ({ preferred }) => preferred);
          return (
            <>
              {hasFailed && <Banner />}
              <FormBody>
                {preferred.length > 0 && <SectionTitle>{string(texts.defaultAddress)}</SectionTitle>}
                {preferred.map(renderCard)}
                {others.length > 0 && <SectionTitle>{string(texts.savedAddress)}</SectionTitle>}
                {others.map(renderCard)}
              </FormBody>
            </>
          );
        }}
      </ReadState>
      <FormFooter
        text={string(texts.addAddress)}
        dtActionName={string(keys.dtCustomActions.addAddress)}
        handleOnPress={() => navigator.open(...toDeliveryAddress())}
      />
      <ConfirmCtaModal {...sheet} />
    </>
  );
}
