/*
 * Offers a full-screen modal for entering and saving a new payment card. `useNewCard` holds the
 * form, the save and the failure flag, while the component lays them out and leaves closing by the
 * top bar to the modal's own `reject`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getCreditCardImageSource } from '@/commerce/payments/getCreditCardImageSource';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { TopBarModalFrame } from '@/components/FullScreenModal/TopBarModalFrame';
import { Banner } from '@/features/account/forms/Banner';
import { FormBody } from '@/features/account/forms/FormBody';
import { useNewCard } from '@/features/account/forms/useNewCard';
import { CardLine } from '@/features/account/saved/listParts';
import { CreditCardForm } from '@/features/payment/CreditCardForm/CreditCardForm';
import { PaymentCardType } from '@/foundation/constants/PaymentCardType';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';

const texts = keys.creditCardPaymentComponent;
/**
 * Read once, as the module loads, and used both for the top bar and for the modal's accessibility
 * label.
 */
const title = string(keys.selectableItem.newPayment);
/**
 * The logos are drawn in this order. Each value is also the React key and the spoken label of its
 * logo, so it must be unique and fit to be read out.
 */
const ACCEPTED_CARDS = [PaymentCardType.amex, PaymentCardType.masterCard, PaymentCardType.visa];

/**
 * The button stays disabled until the form has been changed and is valid, so an untouched form
 * cannot be saved.
 */
function NewPaymentMethod({ reject }: ModalProps) {
  const { form, hasFailed, save } = useNewCard();

  return (
    <TopBarModalFrame title={title} titleMode="persist" showBottomBorder closeButtonHandler={reject}>
      {hasFailed && <Banner />}
      <FormBody automaticallyAdjustKeyboardInsets>
        <View style={styles.accepted}>
          <CardLine>{string(texts.acceptedCards)}</CardLine>
          {ACCEPTED_CARDS.map((type) => (
            <Image
              key={type}
              accessible
              role="img"
              aria-label={type}
              source={getCreditCardImageSource(type)}
              resizeMode="contain"
              style={styles.logo}
            />
          ))}
        </View>
        <CreditCardForm form={form} />
        <CTAButton
          text={string(texts.done)}
          disabled={!form.dirty || !form.isValid}
          activeDisabledStyles
          enableLoading
          style={styles.done}
          handleOnPress={save}
        />
      </FormBody>
    </TopBarModalFrame>
  );
}

/**
 * The wrapped result, not the bare component, is what `showModal` is given.
 */
export const NewPaymentMethodModal = makeModal(NewPaymentMethod, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: title,
});

const styles = StyleSheet.create({
  accepted: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 20 },
  logo: { width: 37, height: 24 },
  done: { marginTop: 28 },
});
