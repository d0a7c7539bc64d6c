/*
 * Puts the shared button into its secondary look with a small plus icon, and leaves what a press
 * does to the caller.
 */
import { StyleSheet } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';

interface Props {
  /**
   * The address list sets it while a choice is being saved, so the shopper cannot leave for the
   * form halfway through.
   */
  disabled?: boolean;
  onPress: () => void;
}

/** Leads a member to the form for an address that they have not saved. */
export const AddAddressButton = ({ disabled, onPress }: Props) => (
  <CTAButton
    type={CTAButtonTypes.secondary}
    text={string(keys.deliveryAddressComponent.addNewAddress)}
    icon={assetsImages.plusPrimaryIcon}
    iconStyle={styles.plus}
    disabled={disabled}
    handleOnPress={onPress}
  />
);

const styles = StyleSheet.create({ plus: { width: 10, height: 10 } });
