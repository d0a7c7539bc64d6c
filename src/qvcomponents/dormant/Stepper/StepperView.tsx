/*
 * Draws a stepper: a decrease button, the count and an increase button, arranged by the chosen
 * format. It keeps no state. The wrapping component supplies the count, the two press handlers and
 * whether a decrease is possible; the upper limit for the increase button is applied here. Typed
 * counts take another path and go from the text field straight to `onChange`, without the press
 * handlers.
 */
import { Fragment, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  TextInput,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { kitImages } from '@/qvcomponents/kitImages';
import { StepperStyles as styles } from '@/qvcomponents/Stepper/StepperStyles';

const kButtonTouchabilityOpacity = 0.5;

/**
 * `order` holds keys of the `parts` object built in `StepperView`, and decides the sequence on
 * screen. `as const` keeps them as literal types, which lets `parts[part]` type-check.
 */
const LAYOUTS = {
  horizontalCenter: {
    order: ['decrease', 'count', 'increase'],
    container: styles.stepperHorizontalContainer,
    counter: styles.counterHorizontalCenter,
  },
  horizontalLeft: {
    order: ['count', 'decrease', 'increase'],
    container: styles.stepperHorizontalContainer,
    counter: styles.counterHorizontalLeft,
  },
  vertical: {
    order: ['increase', 'count', 'decrease'],
    container: styles.stepperVerticalContainer,
    counter: styles.counterVertical,
  },
} as const;

export interface StepperOptions {
  /** Without it the count cannot be increased. */
  countUpperLimit?: number;
  format?: keyof typeof LAYOUTS;
  prefix?: string;
  editable?: boolean;
  onDecreaseButtonPress?: (count: number) => void;
  onIncreaseButtonPress?: (count: number) => void;
  onChange?: (count: number) => void;
  decreaseButtonImage?: ImageSourcePropType;
  increaseButtonImage?: ImageSourcePropType;
  /**
   * A custom button receives the count and the press handler alone. The disabled state of the
   * default button does not carry over, so the caller decides how it looks and acts at a limit.
   */
  renderDecreaseButton?: (count: number, handlePress: () => void) => ReactNode;
  renderIncreaseButton?: (count: number, handlePress: () => void) => ReactNode;
  /**
   * Receives the text with the prefix already joined on, and takes precedence over `editable`.
   */
  renderText?: (text: string, style: StyleProp<TextStyle>, count: number) => ReactNode;
  stepperStyle?: StyleProp<ViewStyle>;
  counterStyle?: StyleProp<TextStyle>;
  qtyChangeButtonStyle?: StyleProp<ViewStyle>;
  qtyChangeImageStyle?: StyleProp<ImageStyle>;
  prefixStyle?: StyleProp<TextStyle>;
  qtyStyle?: StyleProp<TextStyle>;
}

/**
 * `canDecrease` comes from the wrapper because the lower bound differs: one compares with
 * `countLowerLimit`, the other with 1.
 */
interface Props extends StepperOptions {
  count: number;
  canDecrease: boolean;
  handleDecreasePress: () => void;
  handleIncreasePress: () => void;
}

function Counter({
  count,
  prefix,
  countUpperLimit,
  style,
  ...props
}: Props & { style: StyleProp<TextStyle> }) {
  const text = prefix ? `${prefix} ${count}` : String(count);
  if (props.renderText) return props.renderText(text, style, count);

  // Non-digits are stripped first, which also removes a prefix made of letters, since the field
  // shows it as part of its value. With a limit of 10, "Qty 25" becomes 25 and is reported as 10.
  // Input without digits reports nothing, so clearing the field leaves the count as it was. A
  // limit of 0 or none means no cap on typing.
  const onTextChange = (typed: string) => {
    const digits = typed.replace(/\D/g, '');
    if (digits) props.onChange?.(Math.min(Number(digits), countUpperLimit || Number.POSITIVE_INFINITY));
  };
  if (props.editable)
    return (
      <TextInput
        aria-label={prefix ?? 'Quantity'}
        keyboardType="phone-pad"
        value={text}
        onChangeText={onTextChange}
        style={style}
      />
    );

  return (
    <Text style={style}>
      {prefix ? <Text style={props.prefixStyle}>{prefix}</Text> : null}
      <Text style={props.qtyStyle}>{count}</Text>
    </Text>
  );
}

/** What the two steppers have in common: everything but who holds the count. */
export function StepperView(props: Props) {
  // The default limit of 0 makes `count < countUpperLimit` false for any count from 0 up, which
  // disables the default increase button.
  const {
    count,
    countUpperLimit = 0,
    format = 'horizontalCenter',
    handleDecreasePress,
    handleIncreasePress,
  } = props;
  const layout = LAYOUTS[format];

  // Builds a default image button. `qtyChangeImageStyle` comes last in the style list, so the
  // caller's values override both the base and the layout's extra style.
  const button = (
    label: string,
    source: ImageSourcePropType,
    enabled: boolean,
    onPress: () => void,
    extraStyle?: StyleProp<ImageStyle>,
  ) => (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      activeOpacity={kButtonTouchabilityOpacity}
      disabled={!enabled}
      onPress={onPress}
      style={props.qtyChangeButtonStyle}
    >
      <Image
        source={source}
        resizeMode="contain"
        style={[styles.buttonImage, extraStyle, props.qtyChangeImageStyle]}
      />
    </TouchableOpacity>
  );

  // The counter and both buttons are built whatever the format; the layout then picks their order.
  // A given `counterStyle` replaces the layout's style instead of adding to it.
  const parts = {
    count: <Counter {...props} style={props.counterStyle ?? layout.counter} />,
    decrease: props.renderDecreaseButton
      ? props.renderDecreaseButton(count, handleDecreasePress)
      : button(
          'Decrease',
          props.decreaseButtonImage ?? kitImages.decrease,
          props.canDecrease,
          handleDecreasePress,
        ),
    increase: props.renderIncreaseButton
      ? props.renderIncreaseButton(count, handleIncreasePress)
      : button(
          'Increase',
          props.increaseButtonImage ?? kitImages.increase,
          count < countUpperLimit,
          handleIncreasePress,
          format === 'horizontalLeft' && styles.buttonIncreaseHorizontalLeft,
        ),
  };

  return (
    <View style={props.stepperStyle ?? layout.container}>
      {layout.order.map((part) => (
        <Fragment key={part}>{parts[part]}</Fragment>
      ))}
    </View>
  );
}
