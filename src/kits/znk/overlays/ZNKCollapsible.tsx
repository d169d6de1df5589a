import {
  type ComponentType,
  type PropsWithChildren,
  type ReactNode,
  useCallback,
  useState,
} from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ChevronUpIcon } from '@/kits/common/pictures/ChevronUpIcon';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { useChevronTurn } from '../controls/TurningChevron';
import { ZNKTouchableWrapper } from '../controls/ZNKTouchableWrapper';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { FoldingSection } from './FoldingSection';
import { ZNKCellItem } from './ZNKCellItem';

export interface ZNKCollapsibleProps {
  /** Read once: afterwards only presses open and close the section. */
  isCollapsed?: boolean | null;
  disabled?: boolean;
  /** Any other kind than "chevron" draws a cross. */
  collapsibleIconType?: 'chevron' | 'cross' | (string & {});
  headerText?: ReactNode;
  headerSubtitle?: string;
  headerStyle?: StyleProp<TextStyle>;
  IconStart?: ComponentType | null;
  /** Stands in for an absent `IconStart`. */
  StartComponent?: ComponentType | null;
  EndComponent?: ComponentType | null;
  chevronTintColor?: string;
  /** Called while the body is still hidden. */
  onOpen?: () => void;
  /** Called while the body is still shown. */
  onClose?: () => void;
}

const chevron = { Icon: ChevronUpIcon, collapsedAngle: '180deg' };
const cross = { Icon: CloseIcon, collapsedAngle: '45deg' };

/** A section that a press on its header opens and closes. */
export function ZNKCollapsible({
  isCollapsed,
  disabled = false,
  collapsibleIconType = 'chevron',
  headerText,
  headerSubtitle,
  headerStyle,
  IconStart,
  StartComponent,
  EndComponent,
  chevronTintColor,
  onOpen,
  onClose,
  children,
}: PropsWithChildren<ZNKCollapsibleProps>) {
  const theme = useTheme();
  const [collapsed, setCollapsed] = useState(isCollapsed ?? true);
  const turn = useChevronTurn(!collapsed);

  const toggle = () => {
    if (collapsed) onOpen?.();
    else onClose?.();
    setCollapsed(!collapsed);
  };

  const { Icon, collapsedAngle } = collapsibleIconType === 'chevron' ? chevron : cross;
  const iconColor = chevronTintColor || (disabled ? theme.textMuted : theme.tintPrimary);
  const HeaderEnd = useCallback(() => {
    const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: [collapsedAngle, '0deg'] });
    return (
      <View style={styles.headerEnd}>
        {EndComponent && <EndComponent />}
        <Animated.View style={[styles.icon, { transform: [{ rotate }] }]}>
          <Icon accentColor={iconColor} />
        </Animated.View>
      </View>
    );
  }, [EndComponent, Icon, collapsedAngle, iconColor, turn]);

  return (
    <View>
      <ZNKTouchableWrapper
        disabled={disabled}
        onPress={toggle}
        accessibilityState={{ expanded: !collapsed }}
      >
        <ZNKCellItem
          StartComponent={IconStart ?? StartComponent}
          cellText={headerText}
          description={headerSubtitle}
          disabled={disabled}
          style={[R.typography.title2, headerStyle]}
          EndComponent={HeaderEnd}
        />
      </ZNKTouchableWrapper>
      <FoldingSection collapsed={collapsed}>{children}</FoldingSection>
    </View>
  );
}

const styles = StyleSheet.create({
  headerEnd: { flexDirection: 'row', alignItems: 'flex-start' },
  icon: { marginLeft: R.spacing.xs },
});
