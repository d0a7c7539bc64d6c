import { type ComponentType, useEffect, useState } from 'react';
import { ContentManagementSystem } from '@/commerce/dormant/cms/ContentManagementSystem';
import type { ContentManagementSystemProvider } from '@/commerce/dormant/cms/ContentManagementSystemProvider';
import type { CmsFilteredSlot } from '@/commerce/dormant/cms/types';
import { doNothing } from '@/foundation/utils/noop';

/** Names the slot to load. Read once, when the component first appears. */
export interface CMSProviderProps {
  cmsProviderManagementConfig: ContentManagementSystemProvider;
  cmsProviderGroup: string;
  cmsProviderSlot: string;
  cmsProviderIdentifier?: string;
}

export interface CMSDataProps {
  /** Null until the slot has loaded, and for good when it is missing or cannot be loaded. */
  cmsData?: CmsFilteredSlot | null;
}

export function withCMSProvider<Props extends CMSDataProps>(Wrapped: ComponentType<Props>) {
  return function CMSProvider(props: Props & CMSProviderProps) {
    const [slot] = useState<CMSProviderProps>(props);
    const [cmsData, setCmsData] = useState<CmsFilteredSlot | null>(null);

    useEffect(() => {
      const cms = new ContentManagementSystem(slot.cmsProviderManagementConfig);
      const content = cms.contentForSlot(
        slot.cmsProviderGroup,
        slot.cmsProviderSlot,
        slot.cmsProviderIdentifier,
      );
      content.then(setCmsData, doNothing);
    }, [slot]);

    return <Wrapped {...props} cmsData={cmsData} />;
  };
}
