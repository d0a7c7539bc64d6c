/*
 * Supplies full-screen modal options and a top bar frame. The caller's props are spread last, so
 * they can turn the bottom border off.
 */
import type { ComponentProps } from 'react';
import type { ModalOptions } from '@/framework/modals/makeModal';
import { TopBarModalFrame } from '@/src/components/FullScreenModal/TopBarModalFrame';

export const providerModalOptions = (accessibilityLabel: string): ModalOptions => ({
  presentationStyle: 'fullScreen',
  accessibilityLabel,
});

/** A payment provider's page under a top bar. */
export const ProviderModalFrame = (props: ComponentProps<typeof TopBarModalFrame>) => (
  <TopBarModalFrame showBottomBorder {...props} />
);
