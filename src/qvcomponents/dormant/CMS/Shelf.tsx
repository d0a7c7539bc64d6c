import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { type BannerCarouselProps, CMSBannerCarousel } from './CMSBannerCarousel';
import type { CMSProviderProps } from './withCMSProvider';

const WITHOUT_DOTS: BannerCarouselProps = { hidePageIndicator: true };

interface ShelfProps {
  provider: CMSProviderProps['cmsProviderManagementConfig'];
  group: string;
  identifier?: string;
  /** The height of the banners in a carousel that is given no properties of its own. */
  carouselHeight?: number;
  topCarouselProps?: BannerCarouselProps;
  bottomCarouselProps?: BannerCarouselProps;
  children?: ReactNode;
}

/** Frames its children with a content group's top and bottom banners. */
export const Shelf = memo(function Shelf(props: ShelfProps) {
  const banners = (slot: string, carouselProps?: BannerCarouselProps) => (
    <CMSBannerCarousel
      cmsProviderManagementConfig={props.provider}
      cmsProviderGroup={props.group}
      cmsProviderSlot={slot}
      cmsProviderIdentifier={props.identifier}
      imageHeight={carouselProps ? undefined : props.carouselHeight}
      carouselProps={carouselProps ?? WITHOUT_DOTS}
    />
  );

  return (
    <View>
      {banners('Banner-Top', props.topCarouselProps)}
      {props.children}
      {banners('Banner-Bottom', props.bottomCarouselProps)}
    </View>
  );
});
