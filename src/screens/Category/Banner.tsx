import type { PropsWithChildren } from 'react';
import { TouchableOpacity } from 'react-native';
import { Image } from '@/platform/image/Image';

const FADE_IN_MS = 200;

interface Props {
  uri?: string;
  label: string;
  size: { width: number; height: number };
  onPress: () => void;
}

/** An editorial picture that can be pressed. A slot without a picture draws nothing. */
export function Banner({ uri, label, size, onPress, children }: PropsWithChildren<Props>) {
  if (!uri) return null;
  return (
    <TouchableOpacity accessibilityRole="button" aria-label={label} activeOpacity={0.7} onPress={onPress}>
      <Image source={{ uri }} contentFit="cover" transition={FADE_IN_MS} style={size} />
      {children}
    </TouchableOpacity>
  );
}
