/*
 * Puts the search screen in a fading modal, where a system close request, such as Android's back
 * button, calls `onClose`.
 */
import { Modal } from '@/platform/modal/Modal';
import { SearchScreen, type SearchScreenProps } from './SearchScreen';

export function SearchModal({ visible, ...screen }: SearchScreenProps & { visible: boolean }) {
  return (
    <Modal animationType="fade" visible={visible} onRequestClose={screen.onClose}>
      <SearchScreen {...screen} />
    </Modal>
  );
}
