import { Animated, Image, StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { useKZTheme } from '../../theme/useKZTheme';
import { KZButtonIcon } from '../KZButtonIcon';
import { KZText } from '../KZText';
import { getNotificationBannerStyle } from './bannerStyle';
import type { Banner, BannerAction, createBannerPresenter } from './createBannerPresenter';

const PICTURE_SIZE = 56;

interface KZNotificationBannerProps {
  banner: Banner;
  presenter: ReturnType<typeof createBannerPresenter>;
}

/** The card of a banner. */
export function KZNotificationBanner({ banner, presenter }: KZNotificationBannerProps) {
  const { title, message, illustration, Icon, ctaLabel, enterAnimationType, exitAnimationType } =
    banner;
  const { KZComponents, KZElevation, KZPrimitives } = useKZTheme();
  const { KZRadius, KZSize } = KZPrimitives;
  const { titleColor, messageColor, backgroundColor } = getNotificationBannerStyle(
    banner.type,
    KZComponents,
  );
  const { x, y, opacity } = banner.motion;
  const isFading = enterAnimationType === 'FADE' || exitAnimationType === 'FADE';
  const hasPicture = Boolean(illustration || Icon);

  const renderAction = (action: BannerAction, style?: object) => (
    <PressArea
      key={action.label}
      accessibilityRole="button"
      hitSlop={KZSize.sm}
      onPress={() => presenter.pressAction(action)}
      style={[styles.action, style]}
    >
      <KZText
        variant="uiNormalEm"
        numberOfLines={1}
        style={{ color: messageColor, marginTop: message ? KZSize.xs : 0 }}
      >
        {action.label}
      </KZText>
    </PressArea>
  );

  const renderActions = () => {
    if (!Array.isArray(ctaLabel)) return ctaLabel && renderAction(ctaLabel);
    const [first, second] = ctaLabel;
    return (
      <>
        {first && renderAction(first, styles.firstOfTwo)}
        {second && renderAction(second, [styles.secondOfTwo, { marginLeft: KZSize.sm }])}
      </>
    );
  };

  return (
    <Animated.View
      testID={banner.testID}
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[
        styles.card,
        KZElevation.elevation2,
        {
          width: banner.width,
          padding: KZSize.md,
          borderRadius: KZRadius.md,
          backgroundColor,
          transform: [{ translateY: y }, { translateX: x }],
          opacity: isFading ? opacity : 1,
        },
      ]}
    >
      {illustration ? (
        <Image
          source={{ uri: illustration }}
          style={[styles.picture, { borderRadius: KZRadius.rounded }]}
        />
      ) : (
        Icon && <Icon width={24} height={24} accentColor={titleColor} />
      )}
      <View style={[styles.texts, hasPicture && { marginLeft: KZSize.md }]}>
        {title ? (
          <KZText variant="titleSmall" numberOfLines={1} style={{ color: titleColor }}>
            {title}
          </KZText>
        ) : null}
        {message ? (
          <KZText
            variant="paragraphSmall"
            numberOfLines={3}
            style={{ color: messageColor, marginTop: title ? KZSize.xs : 0 }}
          >
            {message}
          </KZText>
        ) : null}
        {ctaLabel && <View style={styles.actions}>{renderActions()}</View>}
      </View>
      {banner.withCloseButton && (
        <View style={{ marginLeft: KZSize.md }}>
          <KZButtonIcon
            size="INSET"
            Icon={CloseIcon}
            accessibilityLabel={spokenLabel('close')}
            timerDuration={banner.duration}
            onPress={presenter.dismiss}
          />
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', maxWidth: '100%' },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  texts: { flex: 1 },
  actions: { flexDirection: 'row' },
  action: { alignSelf: 'flex-start', maxWidth: '100%' },
  firstOfTwo: { maxWidth: '50%' },
  secondOfTwo: { flexShrink: 1 },
});
