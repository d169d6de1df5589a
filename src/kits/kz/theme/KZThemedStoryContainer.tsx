import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { KZThemeProvider } from './KZThemeProvider';
import { useKZTheme } from './useKZTheme';

const themes = [
  { name: 'light', label: 'Light Theme' },
  { name: 'dark', label: 'Dark Theme' },
] as const;

/** Shows the kit's components with a switch between the themes. */
export function KZThemedStoryContainer({ children }: PropsWithChildren) {
  return (
    <KZThemeProvider>
      <Story>{children}</Story>
    </KZThemeProvider>
  );
}

function Story({ children }: PropsWithChildren) {
  const { activeTheme, setTheme, KZComponents, KZPrimitives } = useKZTheme();
  const { KZBrand, KZSize } = KZPrimitives;
  const pill = {
    backgroundColor: KZComponents.KZStyleSurfaceBgcolorInvert,
    borderRadius: KZBrand.actionRadius,
    margin: KZSize.xs,
    paddingHorizontal: KZSize.md,
    paddingVertical: KZSize.xs,
  };
  const color = KZComponents.KZStyleTextInkPrimaryInvert;
  return (
    <View
      style={[
        styles.story,
        { padding: KZSize.md, backgroundColor: KZComponents.KZStyleSurfaceBgcolor },
      ]}
    >
      <View style={[styles.switches, { marginBottom: KZSize.md }]}>
        {themes.map(({ name, label }) => {
          const selected = name === activeTheme;
          return (
            <TouchableOpacity
              key={name}
              accessibilityRole="button"
              accessibilityState={{ selected }}
              onPress={() => setTheme(name)}
              style={pill}
            >
              <Text style={{ color, lineHeight: 24, fontWeight: selected ? '600' : '400' }}>
                {selected ? `\u2714\ufe0f ${label}` : label}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  story: { alignSelf: 'stretch', flexGrow: 1 },
  switches: { flexDirection: 'row' },
  content: { flexGrow: 1, flexShrink: 1 },
});
