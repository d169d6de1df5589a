import {
  type ReactElement,
  type ReactNode,
  type Ref,
  type RefObject,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useShake } from '@/kits/common/motion/useShake';
import { ZNKCardView, ZNKSnackbarContainer, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { bottomMessage } from './bottomMessage';

const { border, color, spacing, typography } = appResources;

export interface ProfileCardPropsType {
  leftIcon?: ReactElement;
  rightIcon?: ReactElement;
  title?: string;
  titleNumberOfLines?: number;
  subtitle?: string;
  /** Marks the title with a red star. */
  required?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Shown in the card below what can be pressed. */
  renderBottomView?: () => ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  smartKey?: string;
  ref?: Ref<ProfileCardHandle>;
}

export interface ProfileCardHandle {
  /** Shakes the card and marks it until `removeError`. A message shows at the bottom of the page. */
  showError: (message?: string) => void;
  removeError: () => void;
  /** What to scroll to. */
  getTopViewRef: () => RefObject<View | null>;
}

/** Stands for something that is entered elsewhere: the contact, a traveler, an add-on. A press opens it. */
export function ProfileCard({
  leftIcon,
  rightIcon,
  title,
  titleNumberOfLines = 1,
  subtitle,
  required = false,
  style,
  renderBottomView,
  onPress,
  disabled,
  smartKey,
  ref,
}: ProfileCardPropsType) {
  const topView = useRef<View>(null);
  const [isError, setIsError] = useState(false);
  const { shake, shakeStyle } = useShake();

  useImperativeHandle(
    ref,
    () => ({
      showError(message) {
        shake();
        if (message) ZNKSnackbarContainer.show(bottomMessage('ALERT', message, 2000));
        setIsError(true);
      },
      removeError: () => setIsError(false),
      getTopViewRef: () => topView,
    }),
    [shake],
  );

  return (
    <Animated.View style={shakeStyle}>
      <ZNKCardView style={[styles.card, isError && styles.error, style]}>
        <View ref={topView} collapsable={false}>
          <ZNKTouchableWrapper disabled={disabled} onPress={onPress} smartKey={smartKey}>
            <View style={styles.row}>
              {leftIcon && <View style={styles.leftIcon}>{leftIcon}</View>}
              <View style={styles.texts}>
                <View style={styles.title}>
                  <ZNKText numberOfLines={titleNumberOfLines} style={styles.titleText}>
                    {title}
                  </ZNKText>
                  {required && <ZNKText style={styles.star}>*</ZNKText>}
                </View>
                {subtitle ? (
                  <ZNKText numberOfLines={1} style={styles.subtitle}>
                    {subtitle}
                  </ZNKText>
                ) : null}
              </View>
              {rightIcon && <View style={styles.rightIcon}>{rightIcon}</View>}
            </View>
          </ZNKTouchableWrapper>
        </View>
        {renderBottomView?.()}
      </ZNKCardView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  error: { borderWidth: border.width.thin, borderColor: color.uiRedDark },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: spacing.m,
  },
  leftIcon: { marginRight: spacing.s },
  rightIcon: { marginLeft: spacing.xs },
  texts: { flex: 1 },
  title: { flexDirection: 'row' },
  titleText: { ...typography.uiBaseline, flexShrink: 1, color: color.uiDarkPrimary },
  star: { ...typography.uiBaseline, color: color.uiRedSecondary },
  subtitle: { ...typography.uiTiny, lineHeight: 20, color: color.uiDarkSecondary },
});
