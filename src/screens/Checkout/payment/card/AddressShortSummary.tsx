/*
 * Writes an address on two lines, name and street above city, state and postal code, and draws
 * nothing without an address.
 */
import { compact } from 'es-toolkit/array/compact';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { normalizeAddress } from '@/commerce/address/normalizeAddress';
import type { NormalizedAddress } from '@/commerce/records/address';
import { BrandText } from '@/foundation/theme/BrandText';

interface AddressShortSummaryProps {
  address?: NormalizedAddress;
  style?: StyleProp<TextStyle>;
}

/**
 * Drops undefined and empty parts before joining, so words('1 Main St', undefined) gives '1 Main
 * St' with no trailing space. The name falls back to this only when fullName is empty.
 */
const words = (...parts: (string | undefined)[]) => compact(parts).join(' ');

export function AddressShortSummary({ address, style }: AddressShortSummaryProps) {
  if (!address) return null;
  const { fullName, firstName, lastName, address1, address2, city, stateCode, postalCode } = address;

  return (
    <View>
      <BrandText
        style={style}
      >{`${fullName || words(firstName, lastName)}, ${words(address1, address2)}`}</BrandText>
      <BrandText style={style}>{normalizeAddress({ city, stateCode, postalCode })}</BrandText>
    </View>
  );
}
