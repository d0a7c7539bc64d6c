/*
 * Joins the screenshot hook's visible flag and close callback to the share modal, while the title,
 * path and animation setter pass through unchanged from the caller.
 */
import { ShareModal, type ShareModalProps } from '@/features/product/ProductPage/share/ShareModal';
import { useScreenshotShare } from '@/features/product/ProductPage/share/useScreenshotShare';

type Props = Pick<ShareModalProps, 'screenTitle' | 'path' | 'setShareAnimationState'> & {
  componentId: string;
};

/** Offers the story's link after a screenshot. */
export function StoryShare({ componentId, ...panel }: Props) {
  const { showShareModal, onCloseModal } = useScreenshotShare(componentId);
  return <ShareModal {...panel} showModal={showShareModal} onCloseModal={onCloseModal} />;
}
