/*
 * Lays out a count, a minus and a plus button in one of three arrangements. `QVStepper` first
 * builds the three parts, each from the caller's render function or else from a default, and then
 * puts them in the order that `format` asks for. Custom and default buttons get the same press
 * handlers, but the limits act on the default ones alone, so a custom button has to disable
 * itself.
 */
import { memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { StepperStyles } from '@/qvcomponents/Stepper/StepperStyles';

export const DECREASE_LABEL = 'Decrease';
export const INCREASE_LABEL = 'Increase';

const kButtonTouchabilityOpacity = 0.5;

/**
 * The names are the values of `format`, and the order of the parts in `QVStepper` is looked up by
 * them too: a new layout needs an entry in both.
 */
const LAYOUTS = {
  horizontalCenter: {
    frame: StepperStyles.stepperHorizontalContainer,
    counter: StepperStyles.counterHorizontalCenter,
  },
  horizontalLeft: {
    frame: StepperStyles.stepperHorizontalContainer,
    counter: StepperStyles.counterHorizontalLeft,
  },
  vertical: { frame: StepperStyles.stepperVerticalContainer, counter: StepperStyles.counterVertical },
};

/**
 * Gets the count that is shown, and a handler that already knows its step and takes no arguments.
 */
type RenderButton = (count: number, onPress: () => void) => ReactNode;

export interface QVStepperProps {
  count?: number;
  /**
   * At this count and below, the default minus button is disabled.
   */
  countLowerLimit?: number;
  /** Without it the default plus button is disabled. */
  countUpperLimit?: number;
  /**
   * Called for both buttons, after the pressed button's own callback and with the same new count.
   */
  onChange?: (count: number) => void;
  onDecreaseButtonPress?: (count: number) => void;
  onIncreaseButtonPress?: (count: number) => void;
  decreaseButtonImage?: ImageSourcePropType;
  increaseButtonImage?: ImageSourcePropType;
  /** The minus button's image while one more press reaches the lower limit. */
  removeButtonImage?: ImageSourcePropType;
  renderDecreaseButton?: RenderButton;
  renderIncreaseButton?: RenderButton;
  /**
   * Gets the prefix and the count as one string, the counter's style, and the bare count.
   * `prefixStyle` and `qtyStyle` are not passed on, as they belong to the default text.
   */
  renderText?: (text: string, style: StyleProp<TextStyle>, count: number) => ReactNode;
  format?: keyof typeof LAYOUTS;
  prefix?: string;
  prefixStyle?: StyleProp<TextStyle>;
  qtyStyle?: StyleProp<TextStyle>;
  qtyChangeButtonStyle?: StyleProp<ViewStyle>;
  qtyChangeImageStyle?: StyleProp<ImageStyle>;
  /** `counterStyle` and `stepperStyle` replace the layout's own styles. */
  counterStyle?: StyleProp<TextStyle>;
  stepperStyle?: StyleProp<ViewStyle>;
}

interface ButtonProps extends Pick<QVStepperProps, 'qtyChangeButtonStyle' | 'qtyChangeImageStyle'> {
  label: string;
  source: ImageSourcePropType;
  disabled: boolean;
  onPress: () => void;
  layoutStyle?: StyleProp<ImageStyle>;
}

/**
 * The caller's image style comes last, so it wins over the shared style and the layout's.
 */
function DefaultButton({ label, source, disabled, onPress, layoutStyle, ...look }: ButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [look.qtyChangeButtonStyle, pressed && { opacity: kButtonTouchabilityOpacity }]}
    >
      <Image
        source={source}
        resizeMode="contain"
        style={[StepperStyles.buttonImage, layoutStyle, look.qtyChangeImageStyle]}
      />
    </Pressable>
  );
}

/** A count between two buttons. A press only reports the neighbouring count: the owner decides what is shown. */
export const QVStepper = memo(function QVStepper(props: QVStepperProps) {
  const { count = 0, countLowerLimit = 0, countUpperLimit, format = 'horizontalCenter', prefix } = props;
  const { qtyChangeButtonStyle, qtyChangeImageStyle } = props;
  const counterStyle = props.counterStyle ?? LAYOUTS[format].counter;

  // Makes a press handler for one step: at a count of 2, minus reports 1 and plus reports 3. The
  // limits are not looked at here, since a disabled button sends no press.
  const stepBy = (step: number, onPress?: (count: number) => void) => () => {
    onPress?.(count + step);
    props.onChange?.(count + step);
  };
  const decrease = stepBy(-1, props.onDecreaseButtonPress);
  const increase = stepBy(1, props.onIncreaseButtonPress);
  // With a lower limit of 0 this image shows at a count of 1, where the next press gives 0, and
  // stays at 0 itself.
  const removeImage = count <= countLowerLimit + 1 ? props.removeButtonImage : undefined;

  // A render function that returns null or undefined still gets the default button. Returning
  // `false` leaves the place empty.
  const minus = props.renderDecreaseButton?.(count, decrease) ?? (
    <DefaultButton
      {...{ qtyChangeButtonStyle, qtyChangeImageStyle }}
      label={DECREASE_LABEL}
      source={removeImage ?? props.decreaseButtonImage ?? assetsImages.stepperMinus}
      disabled={count <= countLowerLimit}
      onPress={decrease}
    />
  );
  // An upper limit of 0 disables the button just as a missing one does.
  const plus = props.renderIncreaseButton?.(count, increase) ?? (
    <DefaultButton
      {...{ qtyChangeButtonStyle, qtyChangeImageStyle }}
      label={INCREASE_LABEL}
      source={props.increaseButtonImage ?? assetsImages.stepperPlus}
      disabled={!countUpperLimit || count >= countUpperLimit}
      onPress={increase}
      layoutStyle={format === 'horizontalLeft' && StepperStyles.buttonIncreaseHorizontalLeft}
    />
  );
  // The default text nests prefix and count separately so that each can have its own style; the
  // space between them belongs to the prefix.
  const text = props.renderText?.(prefix ? `${prefix} ${count}` : `${count}`, counterStyle, count) ?? (
    <Text style={counterStyle}>
      {!!prefix && <Text style={props.prefixStyle}>{`${prefix} `}</Text>}
      <Text style={props.qtyStyle}>{count}</Text>
    </Text>
  );

  // `vertical` is the one format in which plus comes before minus.
  const [first, second, third] = {
    horizontalCenter: [minus, text, plus],
    horizontalLeft: [text, minus, plus],
    vertical: [plus, text, minus],
  }[format];

  return (
    <View style={props.stepperStyle ?? LAYOUTS[format].frame}>
      {first}
      {second}
      {third}
    </View>
  );
});
