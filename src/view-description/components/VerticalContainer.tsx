import { View } from 'react-native';
import { ZNKTouchableWrapper } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { namedEntry } from './namedEntry';
import { openDeepLink } from './openDeepLink';

interface ClickAction {
  type?: string;
  payload?: { id?: string | number };
}

interface VerticalContainerProps extends NodeProps {
  /** Opened by a press anywhere in the column, in place of the actions. */
  deepLink?: string;
  action?: { click?: ClickAction[] };
  onPress?: (link: string) => void;
}

export function VerticalContainer({
  id,
  deepLink,
  action,
  onPress,
  scrollTo,
  style,
  children,
}: VerticalContainerProps) {
  const actions = {
    scrollTo: ({ payload }: ClickAction) => scrollTo?.(String(payload?.id))(),
  };
  const handlePress = () => {
    if (deepLink) {
      openDeepLink('VerticalContainer', { id, deepLink, onPress });
      return;
    }
    const clicks = Array.isArray(action?.click) ? action.click : [];
    for (const click of clicks) namedEntry(actions, click?.type)?.(click);
  };
  return (
    <View style={style.container}>
      {deepLink || action ? (
        <ZNKTouchableWrapper onPress={handlePress}>
          <View>{children}</View>
        </ZNKTouchableWrapper>
      ) : (
        children
      )}
    </View>
  );
}

export default withStyleProvider()(VerticalContainer);
