import type { ComponentProps } from 'react';
import { TopBarModalFrame } from '@/components/FullScreenModal/TopBarModalFrame';
import type { ModalOptions } from '@/framework/modals/makeModal';

export const providerModalOptions = (accessibilityLabel: string): ModalOptions => ({
  presentationStyle: 'fullScreen',
  // The provider's app may come back to us by a link while its page waits for the outcome.
  navigationOptions: { modal: { mustBeFinished: true } },
  accessibilityLabel,
});

/** A payment provider's page under a top bar. */
export const ProviderModalFrame = (props: ComponentProps<typeof TopBarModalFrame>) => (
  <TopBarModalFrame showBottomBorder {...props} />
);
