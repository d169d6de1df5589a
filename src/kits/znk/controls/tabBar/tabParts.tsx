import { cloneElement, type ReactElement } from 'react';
import type { AccessibilityProps } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import type { ThemeColorSet } from '../../theme/themeColorSets';
import { ZNKBadge } from '../ZNKBadge';

type TabPicture = ReactElement<PictureProps & { color?: string }>;

/** What both looks of a tab are drawn from. */
export interface TabContentProps {
  theme: ThemeColorSet;
  label?: string;
  smartKey?: string;
  isActive: boolean;
  activeTabColor?: string;
  badgeNumber?: number | string;
  showIndicator: boolean;
  IconStart?: TabPicture;
  IconEnd?: TabPicture;
  Icon?: TabPicture;
  /** Given where a screen reader meets the label by itself. */
  labelAccess?: AccessibilityProps;
}

export const getLabelStyle = (
  isActive: boolean,
  theme: ThemeColorSet,
  activeTabColor: string = theme.brand,
) => ({ color: isActive ? activeTabColor : theme.textMuted });

/** A caller's picture in the tab's own size and colour. */
export const fitPicture = (picture: TabPicture, size: number, color: string) =>
  cloneElement(picture, { width: size, height: size, color, accentColor: color, fillColor: color });

export const NotificationBadge = ({ count }: { count: number | string }) => (
  <ZNKBadge variant={ZNKBadge.NOTIFICATION} label={count} />
);
