/*
 * Stacks the list of coupons over the form in one block. The two halves do not pass anything to
 * each other: both read the promotions from the store, so a code applied in the form appears in
 * the list once the store has it.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PromoForm } from './PromoForm';
import { PromoList } from './PromoList';

interface PromoProps {
  accordionContentStyle?: StyleProp<ViewStyle>;
  activePromosContainerStyle?: StyleProp<ViewStyle>;
  formFieldContainerStyle?: StyleProp<ViewStyle>;
}

/** The bag's coupons, above the form that takes another. */
export const Promo = memo(function Promo(props: PromoProps) {
  return (
    <View style={[styles.block, props.accordionContentStyle]}>
      <PromoList activePromosContainerStyle={props.activePromosContainerStyle} />
      <PromoForm formFieldContainerStyle={props.formFieldContainerStyle} />
    </View>
  );
});

const styles = StyleSheet.create({ block: { paddingBottom: 30 } });
