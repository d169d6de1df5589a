import { View } from 'react-native';
import { useKZTheme } from '../theme/useKZTheme';
import { KZText } from './KZText';

interface KZTabItemProps {
  label: string;
  isActive: boolean;
  testID?: string;
}

export function KZTabItem({ label, isActive, testID }: KZTabItemProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  return (
    <View
      testID={testID}
      style={{
        padding: KZPrimitives.KZSize.sm,
        borderBottomWidth: KZPrimitives.KZBorder.width.thick,
        borderBottomColor: KZComponents.KZUiTabBordercolorActive,
      }}
    >
      <KZText
        variant={isActive ? 'uiLargeEm' : 'uiLarge'}
        style={{ textAlign: 'center', color: KZComponents.KZStyleTextInkAction }}
      >
        {label}
      </KZText>
    </View>
  );
}
