import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type TextProps } from 'react-native';
import { isIos } from '@/foundation/utils/os';
import { BrandText } from './BrandText';

/** A text whose changes screen readers say. iOS has no live regions, so it is told of each change. */
export function LiveText({ children, ...props }: TextProps & { children: string }) {
  const said = useRef(children);

  useEffect(() => {
    if (isIos && said.current !== children) AccessibilityInfo.announceForAccessibility(children);
    said.current = children;
  }, [children]);

  return (
    <BrandText accessibilityLiveRegion="polite" {...props}>
      {children}
    </BrandText>
  );
}
