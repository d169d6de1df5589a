import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { LandingPageType } from '@/insurance/shared/insuranceConstants';
import { fetchHomepage } from '@/insurance/shared/insurancePlanDetailActions';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { R } from '@/kits/znk';
import { NativeMerchandisingView } from '@/merchandising/NativeMerchandisingView';
import { UserProviderModule } from '@/platform/UserProviderModule';

interface InsuranceProductBannerProps {
  /** Names the page whose banners are shown. */
  type: LandingPageType;
  style?: StyleProp<ViewStyle>;
  /** Told of the height after every layout, for forms that fold their header around it. */
  setBannerSize?: (height: number) => void;
}

/** What merchandising shows above a product's form. Nothing tells of its loading, nor of its failure. */
export function InsuranceProductBanner({
  type,
  style,
  setBannerSize,
}: InsuranceProductBannerProps) {
  const request = { pageType: type, currency: UserProviderModule.getCurrency() };
  const { data } = useQuery(['fetchHomepage', request], useInsuranceRequest(fetchHomepage));
  return (
    <View
      onLayout={({ nativeEvent }) => setBannerSize?.(nativeEvent.layout.height)}
      style={{ backgroundColor: R.color.uiLightPrimary }}
    >
      {data && (
        <NativeMerchandisingView
          data={Array.isArray(data.sections) ? data.sections : []}
          style={style}
        />
      )}
    </View>
  );
}
