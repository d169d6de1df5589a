import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import TabTitleBar from './TabTitleBar';
import { TabView, type TabViewProps } from './TabView';
import { trackClick } from './trackClick';

/** A tab view that reports which tab is pressed. */
function TabbedContent({ onTrack, trackingSpec, ...rest }: TabViewProps) {
  const reportTab = (index: number) => {
    if (!trackingSpec?.click) return;
    // What the node reports later still names the tab.
    Object.assign(trackingSpec.click, { widgetPosition: String(index + 1) });
    trackClick({ onTrack, trackingSpec });
  };
  return <TabView {...rest} TabBar={TabTitleBar} onTabPress={reportTab} />;
}

export default withStyleProvider<'container' | 'content'>()(TabbedContent);
