import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { ChevronUpIcon } from '@/kits/common/pictures/ChevronUpIcon';
import { useTheme, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface CollapsibleProps {
  title: string;
  expanded: boolean;
  onPress: () => void;
}

/** A section whose owner opens and closes it. */
export const Collapsible = memo(function Collapsible({
  title,
  expanded,
  onPress,
  children,
}: PropsWithChildren<CollapsibleProps>) {
  const { lightStain, darkSecondary } = useTheme();
  const Icon = expanded ? ChevronUpIcon : ChevronDownIcon;
  return (
    <View>
      <ZNKTouchableWrapper accessibilityState={{ expanded }} onPress={() => onPress()}>
        <View style={[styles.header, { backgroundColor: lightStain }]}>
          <ZNKText variant="ui-small" style={styles.title}>
            {title}
          </ZNKText>
          <Icon width={16} height={16} accentColor={darkSecondary} />
        </View>
      </ZNKTouchableWrapper>
      {expanded && children}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: appResources.spacing.xs,
    padding: appResources.spacing.m,
    borderBottomWidth: appResources.border.width.thin,
    borderBottomColor: appResources.color.uiLightSecondary,
  },
  title: { flex: 1 },
});
