import { useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { useKZDetails } from '../theme/useKZDetails';
import { useKZTheme } from '../theme/useKZTheme';
import { type CalloutType, getCalloutStyle } from './calloutStyle';
import { KZHtmlText } from './KZHtmlText';
import { KZText } from './KZText';

/** What a callout may draw differently from its type. */
interface CalloutOverrides {
  width?: DimensionValue;
  paddingLeft?: number;
  paddingRight?: number;
  paddingTop?: number;
  paddingBottom?: number;
  borderRadius?: number;
  backgroundColor?: string;
  borderColor?: string;
  /** Between the bar at the side and the texts. */
  dividerGap?: number;
  /** Below the title and below the message. */
  verticalSpacingGap?: number;
  titleTextColor?: string;
  messageTextColor?: string;
  ctaButtonTitleColor?: string;
}

export interface KZCalloutProps {
  type: CalloutType;
  title?: string;
  /** Simple markup. */
  message?: string;
  ctaButtonTitle?: string;
  onAction?: () => void;
  showCloseButton?: boolean;
  /** Called once the callout is hidden, which it stays. */
  onClose?: () => void;
  style?: CalloutOverrides;
  testID?: string;
}

export function KZCallout({
  type,
  title,
  message,
  ctaButtonTitle,
  onAction,
  showCloseButton = false,
  onClose,
  style = {},
  testID,
}: KZCalloutProps) {
  const [isClosed, setIsClosed] = useState(false);
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZSize, KZTypography } = KZPrimitives;
  const colors = getCalloutStyle(type, KZComponents);
  const messageLines = useKZDetails().calloutMessageLines;
  const messageStyle = [
    KZTypography.paragraphSmall,
    { color: style.messageTextColor ?? colors.messageColor },
  ];
  const marginBottom = style.verticalSpacingGap ?? KZSize.xs;

  function close() {
    setIsClosed(true);
    onClose?.();
  }

  return (
    <View
      testID={testID}
      style={[styles.callout, { width: style.width }, isClosed && styles.closed]}
    >
      <View
        style={{
          borderWidth: 1,
          width: style.width,
          paddingLeft: style.paddingLeft ?? KZSize.md,
          paddingRight: style.paddingRight ?? KZSize.md,
          paddingTop: style.paddingTop ?? KZSize.md,
          paddingBottom: style.paddingBottom ?? KZSize.md,
          borderRadius: style.borderRadius ?? KZComponents.KZUiCalloutRadius,
          backgroundColor: style.backgroundColor ?? colors.backgroundColor,
          borderColor:
            style.borderColor ?? (type === 'GREY' ? colors.anchorColor : colors.backgroundColor),
        }}
      >
        <View style={styles.row}>
          <View
            style={{
              width: KZSize.xs,
              marginRight: style.dividerGap ?? KZSize.md,
              backgroundColor: colors.anchorColor,
            }}
          />
          <View style={styles.content}>
            <View style={[styles.header, { marginBottom }]}>
              <KZText
                variant="titleSmall"
                style={[styles.title, { color: style.titleTextColor ?? colors.color }]}
              >
                {title}
              </KZText>
              {showCloseButton && (
                <PressArea
                  accessibilityRole="button"
                  accessibilityLabel={spokenLabel('close')}
                  hitSlop={12}
                  onPress={close}
                >
                  <CloseIcon
                    width={KZSize.lg}
                    height={KZSize.lg}
                    accentColor={colors.color}
                    fillColor={colors.color}
                  />
                </PressArea>
              )}
            </View>
            {message ? (
              <View style={{ marginBottom }}>
                {messageLines ? (
                  <KZText numberOfLines={messageLines} style={messageStyle}>
                    {message}
                  </KZText>
                ) : (
                  <KZHtmlText htmlText={message} style={messageStyle} />
                )}
              </View>
            ) : null}
            {ctaButtonTitle ? (
              <PressArea accessibilityRole="button" onPress={onAction} style={styles.action}>
                <KZText
                  variant="uiNormalEm"
                  style={{ color: style.ctaButtonTitleColor ?? colors.color }}
                >
                  {ctaButtonTitle}
                </KZText>
              </PressArea>
            ) : null}
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  callout: { alignSelf: 'stretch' },
  closed: { display: 'none' },
  row: { flexDirection: 'row' },
  content: { flex: 1, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, marginRight: 4 },
  action: { alignSelf: 'flex-start' },
});
