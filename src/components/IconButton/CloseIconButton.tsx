import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { IconButton, type IconButtonProps } from './IconButton';

interface CloseIconButtonProps extends Omit<IconButtonProps, 'source' | 'label' | 'iconStyle'> {
  /** The width and height of the cross. */
  size?: number;
  /** For a cross that closes something other than a modal. */
  label?: string;
}

export function CloseIconButton({
  size = 15,
  label = string(keys.accessibilityLabels.closeModal),
  ...props
}: CloseIconButtonProps) {
  return (
    <IconButton
      {...props}
      source={assetsImages.close}
      label={label}
      iconStyle={{ width: size, height: size }}
    />
  );
}
