/*
 * Draws one modal as a stack inside its frame; a page sheet on iOS counts as cleared at the top,
 * so its content is not inset there a second time.
 */
import { os } from '@/platform/device/device';
import { presentationOf, type StackNode } from '@/platform/navigation/model/tree';
import { ModalFrame } from './frames';
import { Insets } from './Insets';
import { Stack } from './Stack';

interface ModalProps {
  modal: StackNode;
  isLowest: boolean;
  covered: boolean;
}

export function Modal({ modal, ...place }: ModalProps) {
  // Android has no page sheets: there they fill the screen.
  const isSheet = os === 'ios' && presentationOf(modal) === 'pageSheet';
  return (
    <ModalFrame modal={modal} isSheet={isSheet} {...place}>
      <Insets topCleared={isSheet}>
        <Stack stack={modal} inModal />
      </Insets>
    </ModalFrame>
  );
}
