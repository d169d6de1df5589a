import type { ComponentProps, ComponentType } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';

interface InsuranceEmptyStateProps {
  /** One of `pictures/`, or any other vector picture. */
  Picture?: ComponentType<PictureProps>;
  title: string;
  /** In place of the whole default look, as all styles here. */
  titleStyles?: StyleProp<TextStyle>;
  subtitle?: string;
  subtitleStyles?: StyleProp<TextStyle>;
  /** Without it there is no button. */
  buttonLabel?: string;
  /** Otherwise the button leads back to the screen before. */
  buttonAction?: () => void;
  buttonStyles?: ComponentProps<typeof ZNKButton>['buttonStyle'];
}

/** Stands in place of a screen's content when there is nothing to show. */
export const InsuranceEmptyState = withNavigation(function InsuranceEmptyState({
  Picture,
  title,
  titleStyles = styles.title,
  subtitle = '',
  subtitleStyles = styles.subtitle,
  buttonLabel,
  buttonAction,
  buttonStyles = appResources.style.buttonPrimary,
  navigation,
}: InsuranceEmptyStateProps & NavigationProps) {
  const size = ZNKUtil.getScreenWidth() / 2;
  return (
    <View style={styles.place}>
      <View style={styles.content}>
        {Picture && <Picture width={size} height={size} />}
        <ZNKText style={titleStyles}>{title}</ZNKText>
        <ZNKText style={subtitleStyles}>{subtitle}</ZNKText>
      </View>
      {buttonLabel ? (
        <View
          style={[styles.footer, { paddingBottom: spacing.ml + ZNKUtil.getBottomInsetHeight() }]}
        >
          <ZNKButton
            text={buttonLabel}
            buttonStyle={buttonStyles}
            onPress={buttonAction ?? (() => navigation.goBack())}
          />
        </View>
      ) : null}
    </View>
  );
});

const { spacing, typography, color } = appResources;

const text = {
  ...typography.uiSmall,
  color: color.uiDarkSecondary,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  place: { flex: 1, backgroundColor: color.uiLightStain },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: spacing.l,
  },
  title: { ...text, marginTop: spacing.ml },
  subtitle: text,
  footer: { paddingTop: spacing.ml, paddingHorizontal: spacing.m },
});
