/*
 * Loads one content slot through `withCMSProvider` and draws its banners in a column, all with the
 * same options. Without loaded instances it draws nothing, not even the frame.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { itemKey } from '@/qvcomponents/itemKey';
import { CMSBanner, type CMSBannerOptions } from './CMSBanner';
import { type CMSDataProps, withCMSProvider } from './withCMSProvider';

interface Props extends CMSBannerOptions, CMSDataProps {
  style?: StyleProp<ViewStyle>;
}

/**
 * The position serves as key only for an instance that `itemKey` gives none.
 */
function BannerStack({ cmsData, style, ...options }: Props) {
  if (!cmsData?.instances) return null;
  return (
    <View style={style}>
      {cmsData.instances.map((instance, position) => (
        <CMSBanner key={itemKey(instance) ?? position} {...options} instance={instance} />
      ))}
    </View>
  );
}

/** A slot's banners, one under another. */
export const CMSBannerStacked = withCMSProvider(BannerStack);
