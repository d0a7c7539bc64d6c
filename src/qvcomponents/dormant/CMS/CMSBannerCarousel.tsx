/*
 * Loads one content slot through `withCMSProvider` and shows its instances in a carousel. Nothing
 * is drawn until the slot has arrived, or if it never does.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { CmsInstance } from '@/commerce/cms/types';
import { MultiCarousel, type MultiCarouselProps } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import { CMSBanner, type CMSBannerOptions } from './CMSBanner';
import { type CMSDataProps, withCMSProvider } from './withCMSProvider';

export type BannerCarouselProps = MultiCarouselProps<CmsInstance>;

interface Props extends CMSBannerOptions, CMSDataProps {
  carouselProps?: BannerCarouselProps;
  style?: StyleProp<ViewStyle>;
}

/**
 * What is left in `options` goes to each banner. `carouselProps` is spread last, so an entry there
 * replaces the default beside it, such as the single item per page.
 */
function BannerCarousel({ cmsData, carouselProps, style, ...options }: Props) {
  if (!cmsData?.instances) return null;
  return (
    <View style={style}>
      <MultiCarousel
        itemsPerPage={1}
        tabIndex={0}
        data={cmsData.instances}
        renderItem={({ item }) => item && <CMSBanner {...options} instance={item} />}
        {...carouselProps}
      />
    </View>
  );
}

/** A slot's banners, one to a page. */
export const CMSBannerCarousel = withCMSProvider(BannerCarousel);
