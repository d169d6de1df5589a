import { useMemo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useKZTheme } from '../../theme/useKZTheme';
import { THUMB_SIZE } from './sliderArithmetic';

export function useSliderStyle() {
  const { KZComponents, KZElevation, KZPrimitives } = useKZTheme();
  return useMemo(() => {
    const { KZBorder, KZBrand, KZSize } = KZPrimitives;
    const { rounded } = KZBorder.radius;
    const track: ViewStyle = {
      position: 'relative',
      width: '100%',
      height: KZSize.sm,
      borderRadius: rounded,
      backgroundColor: KZComponents.KZUiControlBgcolorSliderSliderRailsbg,
    };
    const fill: ViewStyle = {
      height: KZSize.sm,
      borderTopLeftRadius: rounded,
      borderBottomLeftRadius: rounded,
      backgroundColor: KZComponents.KZUiControlBgcolorSliderSliderValuebg,
    };
    const stepMarker: ViewStyle = {
      position: 'absolute',
      top: 2,
      width: 4,
      height: 4,
      borderRadius: rounded,
      backgroundColor: KZComponents.KZUiControlBgcolorSliderSliderMarker,
    };
    return StyleSheet.create({
      container: { position: 'relative', width: '100%' },
      track,
      trackDisabled: {
        ...track,
        backgroundColor: KZComponents.KZUiControlBgcolorSliderSliderRailsdisabled,
      },
      fill,
      fillDisabled: {
        ...fill,
        backgroundColor: KZComponents.KZUiControlBgcolorSliderSliderValuedisabled,
      },
      thumb: {
        position: 'absolute',
        top: (KZSize.sm - THUMB_SIZE) / 2,
        width: THUMB_SIZE,
        height: THUMB_SIZE,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: KZBrand.actionRadius,
        borderWidth: 1,
        borderColor: KZComponents.KZUiControlBordercolorSliderKnob,
        backgroundColor: KZComponents.KZUiControlBgcolorSliderKnobSurfacebg,
        ...KZElevation.elevation2,
      },
      thumbGridWrapper: {
        width: 8,
        height: 8,
        flexDirection: 'row',
        justifyContent: 'space-around',
      },
      thumbGrid: {
        width: 1,
        height: 8,
        borderRadius: rounded,
        backgroundColor: KZComponents.KZUiControlBordercolorSliderKnob,
      },
      stepMarker,
      stepMarkerActive: {
        ...stepMarker,
        backgroundColor: KZComponents.KZUiControlBgcolorSliderSliderMarkerInvert,
      },
    });
  }, [KZComponents, KZElevation, KZPrimitives]);
}
