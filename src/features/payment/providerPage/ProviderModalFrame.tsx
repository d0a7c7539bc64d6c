import type { ComponentProps } from 'react';
import { TopBarModalFrame } from '@/components/FullScreenModal/TopBarModalFrame';
import type { ModalOptions } from '@/framework/modals/makeModal';

export const providerModalOptions = (accessibilityLabel: string): ModalOptions => ({
  presentationStyle: 'fullScreen',
  accessibilityLabel,
});

/** A payment provider's page under a top bar. */
export const ProviderModalFrame = (props: ComponentProps<typeof TopBarModalFrame>) => (
  <TopBarModalFrame showBottomBorder {...props} />
);
