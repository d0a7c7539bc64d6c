/*
 * Lets a shopper choose a product's options and a quantity, then adds the matching variant to the
 * cart. One choice state holds the picked option values and the variant id they lead to. Picking a
 * swatch updates both, and the new value flows back to that swatch list as its default. Pressing
 * the button uses the current id and quantity and hands the resulting promise to the caller.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '@/qvcomponents/Button/Button';
import type { SwatchItem } from '@/qvcomponents/Swatches/Swatch';
import { Swatches, type SwatchesProps } from '@/qvcomponents/Swatches/Swatches';
import { tr, trKeys } from '@/qvcomponents/translations';
import { Stepper, type StepperProps } from './Stepper/Stepper';

interface OptionValue {
  /** The option's id. */
  name: string;
  value: string;
}

interface Variant {
  id: string;
  optionValues: OptionValue[];
}

interface Product {
  id?: string;
  options?: { id: string; name: string; values: SwatchItem[] }[];
  variants?: Variant[];
}

export interface AddToCartProps<Cart> {
  product: Product;
  commerceDataSource: { addToCart(variantId: string, quantity: number): Promise<Cart> };
  defaultVariantId?: string;
  /** Gets the promise of every add, and handles its failure. */
  onAddToCart?: (added: Promise<Cart>) => void;
  /**
   * The variant is undefined when none has all the values chosen so far.
   */
  onChangeOption?: (optionId: string, value: string, variant?: Variant) => void;
  swatchesProps?: Partial<SwatchesProps>;
  stepperProps?: StepperProps;
  buttonProps?: ButtonProps;
  renderStepper?: (changeQty: (quantity: number) => void) => ReactNode;
  renderButton?: (addToCart: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  swatchesStyle?: StyleProp<ViewStyle>;
  actionBarStyle?: StyleProp<ViewStyle>;
  stepperStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/**
 * A product without variants is added by its own id. Otherwise the default id picks the variant,
 * or the first one is taken if no default is given; a default that matches none leaves the id
 * undefined. Product and default are kept in the result so that a later render can tell whether
 * either has changed.
 */
function determineVariant(product: Product, defaultVariantId?: string) {
  const { variants = [] } = product;
  const variant = defaultVariantId ? variants.find(({ id }) => id === defaultVariantId) : variants[0];
  const variantId = variants.length === 0 ? product.id : variant?.id;
  return { product, defaultVariantId, variantId, optionValues: variant?.optionValues ?? [] };
}

/**
 * A variant may have options that aren't chosen yet: with just a colour picked, the first variant
 * in that colour matches.
 */
const hasAll = (variant: Variant, chosen: OptionValue[]) =>
  chosen.every(({ name, value }) =>
    variant.optionValues.some((own) => own.name === name && own.value === value),
  );

export function AddToCart<Cart>({ product, defaultVariantId, ...props }: AddToCartProps<Cart>) {
  const [quantity, changeQty] = useState(1);
  const [choice, setChoice] = useState(() => determineVariant(product, defaultVariantId));
  // A new product object or default drops the picks made so far.
  if (choice.product !== product || choice.defaultVariantId !== defaultVariantId)
    setChoice(determineVariant(product, defaultVariantId));

  const updateOption = (name: string, value: string) => {
    // The option's old value goes out before the new one is added, so red and M followed by a pick
    // of L looks for red and L.
    const optionValues = [...choice.optionValues.filter((chosen) => chosen.name !== name), { name, value }];
    const variant = product.variants?.find((candidate) => hasAll(candidate, optionValues));
    setChoice({ ...choice, optionValues, variantId: variant?.id });
    props.onChangeOption?.(name, value, variant);
  };

  const addToCart = () => {
    // A quantity of 0 or a missing variant id becomes a rejected promise, so it reaches the caller
    // the same way as a failed add.
    const added =
      quantity && choice.variantId
        ? props.commerceDataSource.addToCart(choice.variantId, quantity)
        : Promise.reject(new Error(tr.string(trKeys.keldane.cart.error)));
    props.onAddToCart?.(added);
  };

  // The caller's props are spread last and replace the wiring before them, such as onChangeSwatch,
  // the stepper callbacks and onPress. The stepper's count of 1 has to match the starting
  // quantity.
  return (
    <View style={props.style}>
      {product.options && (
        <View style={props.swatchesStyle}>
          {product.options.map(({ id, name, values }) => (
            <Swatches
              key={id}
              title={name}
              items={values}
              defaultValue={choice.optionValues.find((chosen) => chosen.name === id)?.value}
              onChangeSwatch={(value) => updateOption(id, value)}
              {...props.swatchesProps}
            />
          ))}
        </View>
      )}
      <View style={[styles.actionBar, props.actionBarStyle]}>
        <View style={[styles.cell, props.stepperStyle]}>
          {props.renderStepper ? (
            props.renderStepper(changeQty)
          ) : (
            <Stepper
              count={1}
              onIncreaseButtonPress={changeQty}
              onDecreaseButtonPress={changeQty}
              {...props.stepperProps}
            />
          )}
        </View>
        <View style={[styles.cell, props.buttonStyle]}>
          {props.renderButton ? (
            props.renderButton(addToCart)
          ) : (
            <Button
              title={tr.string(trKeys.keldane.cart.actions.add.actionBtn)}
              onPress={addToCart}
              {...props.buttonProps}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  actionBar: { flexDirection: 'row' },
  cell: { flex: 1 },
});
