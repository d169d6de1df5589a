import { useCallback } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ZNKBadge, ZNKCollapsible, ZNKImage } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { trackToggle } from './trackToggle';

interface AccordionProps extends NodeProps {
  title?: string;
  /** Read once: afterwards only presses open and close the section. */
  isOpen?: boolean;
  /** The address of a picture before the title. */
  iconStart?: string;
  /** What follows the title: a badge is the only kind. */
  componentEnd?: { type?: string; value?: string; variant?: string } | null;
  collapsibleIconType?: string;
  headerStyle?: StyleProp<TextStyle>;
}

export function Accordion({
  title,
  isOpen = false,
  iconStart,
  componentEnd,
  collapsibleIconType = 'chevron',
  headerStyle,
  style,
  onTrack,
  children,
}: AccordionProps) {
  const { type = 'BADGE', value, variant = 'INFO' } = componentEnd ?? {};
  const Icon = useCallback(
    () => <ZNKImage source={{ uri: iconStart }} style={styles.icon} />,
    [iconStart],
  );
  const Badge = useCallback(() => <ZNKBadge label={value} variant={variant} />, [value, variant]);
  return (
    <View style={style.container}>
      <ZNKCollapsible
        headerText={title}
        isCollapsed={!isOpen}
        StartComponent={iconStart ? Icon : undefined}
        EndComponent={value && type === 'BADGE' ? Badge : undefined}
        collapsibleIconType={collapsibleIconType}
        headerStyle={headerStyle}
        onOpen={() => trackToggle(onTrack, 'open')}
        onClose={() => trackToggle(onTrack, 'close')}
      >
        {children}
      </ZNKCollapsible>
    </View>
  );
}

const styles = StyleSheet.create({ icon: { width: 24, height: 24 } });

export default withStyleProvider()(Accordion);
