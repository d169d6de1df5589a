import { StyleSheet, View } from 'react-native';
import { GradientFill } from '@/kits/common/GradientFill';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { KZText } from '@/kits/kz';
import { ZNKImage, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import {
  type SelfServiceEntrypointOptions,
  useSelfServiceEntrypoint,
} from './useSelfServiceEntrypoint';

/** Leads from a booking's card to where the customer can change the booking. */
export function SelfServiceEntrypoint(options: SelfServiceEntrypointOptions) {
  const { imageData, isLoadingImage, handleClickSelfServiceEntryPoint } =
    useSelfServiceEntrypoint(options);
  if (isLoadingImage) return <View style={styles.place} />;

  const illustration = imageData?.ContactUsPage_App?.['SelfService-Illustration']?.link;
  return (
    <ZNKTouchableWrapper
      testID="button-self-service-entrypoint"
      onPress={handleClickSelfServiceEntryPoint}
    >
      <View style={styles.banner}>
        <GradientFill towards="bottom" stops={gradient} />
        {illustration ? (
          <ZNKImage
            source={{ uri: illustration }}
            style={styles.illustration}
            testID="image-self-service-entrypoint-illustration"
          />
        ) : null}
        <View style={styles.texts}>
          <KZText numberOfLines={1} testID="label-self-service-entrypoint-title">
            {getText('cx_contactus_self_service_entrypoint_title')}
          </KZText>
          <KZText
            numberOfLines={1}
            variant="uiSmall"
            ink="KZStyleTextInkSecondaryInvert"
            style={styles.description}
            testID="label-self-service-entrypoint-description"
          >
            {getText('cx_contactus_self_service_entrypoint_description')}
          </KZText>
        </View>
        <View>
          <ChevronRightIcon width={16} height={16} accentColor={appResources.color.uiBluePrimary} />
        </View>
      </View>
    </ZNKTouchableWrapper>
  );
}

const gradient = [
  { at: 0, color: '#F7FCDE' },
  { at: 1, color: '#F7F9FA' },
];

/** With its illustration and without. */
const HEIGHT = 58;

const { spacing, border } = appResources;

const styles = StyleSheet.create({
  place: { height: HEIGHT },
  banner: {
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    marginHorizontal: spacing.m,
    padding: spacing.xs,
    borderRadius: border.radius.default,
    overflow: 'hidden',
  },
  illustration: { width: 42, height: 42 },
  texts: { flex: 1 },
  /** A lower line would cut the tails off its letters. */
  description: { lineHeight: 16 },
});
