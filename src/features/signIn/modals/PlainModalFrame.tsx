/*
 * Fixes the title mode for modals that need no more than a title, a close button and their
 * content.
 */
import type { ReactNode } from 'react';
import { TopBarModalFrame } from '@/components/FullScreenModal/TopBarModalFrame';

interface PlainModalFrameProps {
  title: string;
  onClose: () => void;
  children: ReactNode;
}

export const PlainModalFrame = ({ title, onClose, children }: PlainModalFrameProps) => (
  <TopBarModalFrame title={title} titleMode="persist" closeButtonHandler={onClose}>
    {children}
  </TopBarModalFrame>
);
