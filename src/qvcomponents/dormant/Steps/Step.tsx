/*
 * Draws one step as a bordered box with its title. A completed step becomes a pressable button
 * with an optional icon; any other is a plain view. It keeps no state, so whoever renders it
 * decides what counts as completed.
 */
import { memo } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { padding } from '@/qvcomponents/theme/theme';
import { tr, trKeys } from '@/qvcomponents/translations';

export interface StepProps {
  title: string;
  /** Only a completed step takes presses. */
  completed?: boolean;
  /**
   * Has no effect unless `completed` is set, as the plain view has no press handler.
   */
  onPress?: () => void;
  /**
   * Without it a completed box shows its title alone.
   */
  completedIcon?: ImageSourcePropType;
  completedIconStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/**
 * For a completed step the spoken label joins title and announcement, as in "1. Address, Step
 * Completed.", because the icon carries no text of its own.
 */
export const Step = memo(function Step({ title, completed, completedIcon, ...props }: StepProps) {
  const style = [styles.box, props.style];
  const text = <Text style={[styles.title, props.titleStyle]}>{title}</Text>;
  if (!completed) return <View style={style}>{text}</View>;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`${title}, ${tr.string(trKeys.keldane.step.announcements.stepCompleted)}`}
      onPress={props.onPress}
      style={style}
    >
      {text}
      {completedIcon ? (
        <Image source={completedIcon} style={[styles.icon, props.completedIconStyle]} />
      ) : null}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  box: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    padding: padding.narrow,
    borderWidth: 1,
    borderColor: 'black',
  },
  title: { flex: 1 },
  icon: { width: 32, height: 32 },
});
