import { type ComponentType, type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GradientFill } from '@/kits/common/GradientFill';
import { BackArrowIcon } from '@/kits/common/pictures/BackArrowIcon';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { PressArea } from '@/kits/common/press/PressArea';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { useKZTheme } from '../theme/useKZTheme';
import { KZText } from './KZText';
import { getNavBarStyle, NavbarColor } from './navBarStyle';

export { NavbarColor };

export const NavbarType = { COMPACT: 'COMPACT', EXPANDED: 'EXPANDED' } as const;
export const NavbarTitleSize = { NORMAL: 'NORMAL', HUGE: 'HUGE' } as const;

const ROW_HEIGHT = 48;
const DIVIDER_HEIGHT = 1;

const shade = [
  { at: 0, color: '#0B0B0B' },
  { at: 0.5, color: '#0B0B0B', opacity: 0.7 },
  { at: 0.9, color: '#0B0B0B', opacity: 0.3 },
  { at: 1, color: '#0B0B0B', opacity: 0 },
];

export interface KZNavigationBarProps {
  color?: keyof typeof NavbarColor;
  /** Whether the title stands beside the icons or below them. */
  type?: keyof typeof NavbarType;
  titleSize?: keyof typeof NavbarTitleSize;
  showDivider?: boolean;
  title?: string;
  subtitle?: string;
  /** Takes the place of the title and the subtitle. */
  children?: ReactNode;
  /** An icon shows only where its press has an effect. */
  onBackActionPress?: () => void;
  onCloseActionPress?: () => void;
  FirstActionIcon?: ComponentType<PictureProps>;
  onFirstActionPress?: () => void;
  /** What a screen reader says of the action. */
  firstActionLabel?: string;
  SecondActionIcon?: ComponentType<PictureProps>;
  onSecondActionPress?: () => void;
  secondActionLabel?: string;
  testID?: string;
}

export function KZNavigationBar({
  color = 'DEFAULT',
  type = 'COMPACT',
  titleSize = 'NORMAL',
  showDivider = false,
  title,
  subtitle,
  children,
  onBackActionPress,
  onCloseActionPress,
  FirstActionIcon,
  onFirstActionPress,
  firstActionLabel,
  SecondActionIcon,
  onSecondActionPress,
  secondActionLabel,
  testID,
}: KZNavigationBarProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZAnimation, KZSize } = KZPrimitives;
  const { backgroundColor, color: ink } = getNavBarStyle(color, KZComponents) ?? {};
  const [isPressed, setIsPressed] = useState(false);
  // All icons dim while one of them is pressed.
  const opacity = useAnimatedTowards(isPressed ? 0.8 : 1, {
    duration: KZAnimation.duration.quick,
  });

  const isExpanded = type === 'EXPANDED';
  const lastRowHeight = showDivider ? ROW_HEIGHT - DIVIDER_HEIGHT : ROW_HEIGHT;

  const renderAction = (
    Icon: ComponentType<PictureProps> | undefined,
    onPress: (() => void) | undefined,
    label: string | undefined,
    look?: { isFilled?: boolean; marginRight?: number },
  ) =>
    Icon && onPress ? (
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={KZSize.md}
        onPress={onPress}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        style={{ marginRight: look?.marginRight }}
      >
        <Animated.View style={{ opacity }}>
          <Icon
            width={KZSize.xl}
            height={KZSize.xl}
            accentColor={ink}
            fillColor={look?.isFilled ? ink : undefined}
          />
        </Animated.View>
      </PressArea>
    ) : null;

  const content = (
    <View style={[styles.content, { marginHorizontal: KZSize.md }]}>
      {children ?? (
        <>
          <KZText
            variant={titleSize === 'NORMAL' ? 'titleSmall' : 'titleNormal'}
            accessibilityRole="header"
            numberOfLines={1}
            style={{ color: ink }}
          >
            {title}
          </KZText>
          <KZText numberOfLines={1} style={{ color: ink }}>
            {subtitle}
          </KZText>
        </>
      )}
    </View>
  );

  const action = { isFilled: true, marginRight: KZSize.md };
  return (
    <View testID={testID} style={{ backgroundColor }}>
      {color === 'GRADIENT' && <GradientFill towards="bottom" stops={shade} />}
      <View
        style={[
          styles.icons,
          { height: isExpanded ? ROW_HEIGHT : lastRowHeight, padding: KZSize.md },
        ]}
      >
        <View style={styles.start}>
          {renderAction(BackArrowIcon, onBackActionPress, spokenLabel('back'))}
          {!isExpanded && content}
        </View>
        <View style={styles.end}>
          {renderAction(FirstActionIcon, onFirstActionPress, firstActionLabel, action)}
          {renderAction(SecondActionIcon, onSecondActionPress, secondActionLabel, action)}
          {renderAction(CloseIcon, onCloseActionPress, spokenLabel('close'))}
        </View>
      </View>
      {isExpanded && <View style={[styles.titles, { height: lastRowHeight }]}>{content}</View>}
      {showDivider && (
        <View
          style={{
            height: DIVIDER_HEIGHT,
            backgroundColor: KZComponents.KZStyleLineBordercolorSubtle,
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  end: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1 },
  titles: { flexDirection: 'row' },
});
