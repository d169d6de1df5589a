import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { TurningChevron, useChevronTurn } from '@/kits/znk/controls/TurningChevron';
import { FoldingSection } from '@/kits/znk/overlays/FoldingSection';
import { appResources } from '@/kits/znk/theme/appResources';

interface FoldableProps {
  header: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  chevronSize?: number;
  /** Called with every press on the header. */
  onToggle?: (isOpen: boolean) => void;
}

/** Content that a press on its header unfolds and folds away again. */
export function Foldable({
  header,
  headerStyle,
  chevronSize = 24,
  onToggle,
  children,
}: PropsWithChildren<FoldableProps>) {
  const [isOpen, setIsOpen] = useState(false);
  const turn = useChevronTurn(isOpen);
  const toggle = () => {
    setIsOpen(!isOpen);
    onToggle?.(!isOpen);
  };
  return (
    <>
      <ZNKTouchableWrapper accessibilityState={{ expanded: isOpen }} onPress={toggle}>
        <View style={[styles.header, headerStyle]}>
          <View style={styles.title}>{header}</View>
          <TurningChevron
            turn={turn}
            width={chevronSize}
            height={chevronSize}
            accentColor={appResources.color.uiBluePrimary}
          />
        </View>
      </ZNKTouchableWrapper>
      <FoldingSection collapsed={!isOpen}>{children}</FoldingSection>
    </>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  title: { flex: 1 },
});
