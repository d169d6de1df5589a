import { Children, type ComponentType, useState } from 'react';
import { View } from 'react-native';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { HiddenNodes } from './HiddenNodes';
import TabViewTabBar, { type TabBarProps } from './TabViewTabBar';

export interface TabViewProps extends NodeProps<'container' | 'content'> {
  /** One label for each child. */
  title?: readonly string[];
}

interface TabbedProps extends TabViewProps {
  TabBar?: ComponentType<TabBarProps>;
  /** Called before the tab is shown. */
  onTabPress?: (index: number) => void;
}

/** Shows one of its children at a time. */
export function TabView({
  title,
  TabBar = TabViewTabBar,
  onTabPress,
  style,
  children,
}: TabbedProps) {
  const [activeIndex, setActiveIndex] = useState(0);
  const showTab = (index: number) => {
    onTabPress?.(index);
    setActiveIndex(index);
  };
  const tabs = Children.toArray(children);
  /** One without a label can't be reached, and must not be in the way. */
  const otherTabs = tabs.filter(
    (_, index) => index !== activeIndex && index < (title?.length ?? 0),
  );
  return (
    <View style={style.container}>
      <TabBar title={title} activeIndex={activeIndex} handleItemPress={showTab} />
      <View style={style.content}>{tabs[activeIndex]}</View>
      <HiddenNodes>{otherTabs}</HiddenNodes>
    </View>
  );
}

export default withStyleProvider<'container' | 'content'>()(TabView);
