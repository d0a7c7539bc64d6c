import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import type { ScreenProps } from '@/framework/router/types';
import { FindStoreFormComponent } from './FindStoreFormComponent';
import { finderScrollProps } from './finderScrollProps';

/** The whole page on which the product page and the bag have a store chosen. */
export function PickUpFinder({ componentId }: ScreenProps) {
  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.shopStoresFind)}
      scrollViewProps={finderScrollProps}
    >
      <FindStoreFormComponent isShop hideTabs hideMore isThisStore />
    </ScreenWrapper>
  );
}
