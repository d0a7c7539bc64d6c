/*
 * Wraps the filter content in a full screen modal with a titled bar. The bar's close button and
 * the content's onClose both call reject without a value, so the opener learns nothing about the
 * picks from the modal's result.
 */
import { FullScreenModal } from '@/components/FullScreenModal/FullScreenModal';
import { FullScreenModalTopBar } from '@/components/FullScreenModal/FullScreenModalTopBar';
import { slideInFromRightAnimation } from '@/components/FullScreenModal/modalAnimations';
import { keys, string } from '@/foundation/i18n/i18n';
import { makeModal } from '@/framework/modals/makeModal';
import { FilterAndSort } from './FilterAndSort';
import type { FilterAndSortProps } from './types';

/**
 * Read once, when the module loads, and used for both the visible bar and the accessibility label.
 */
const title = string(keys.filtersModal.filterAndSort);

export const FilterAndSortModal = makeModal<void, FilterAndSortProps>(
  ({ reject, ...props }) => (
    <FullScreenModal titleMode="persist">
      <FullScreenModalTopBar
        title={title}
        titleMode="persist"
        showBottomBorder
        closeButtonHandler={() => reject()}
      />
      <FilterAndSort {...props} onClose={() => reject()} />
    </FullScreenModal>
  ),
  {
    presentationStyle: 'fullScreen',
    navigationOptions: { animations: slideInFromRightAnimation },
    accessibilityLabel: title,
  },
);
