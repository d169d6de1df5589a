import type { ComponentType } from 'react';
import { AppRegistry, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { KZThemeContext } from '@/kits/kz';
import { ThemeDark, ThemeDefault, ThemeProvider, ZNKContainer } from '@/kits/znk';
import { setLanguage } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { PaperContext } from './Sample';

interface KitProps {
  /** The name of the one control to show; without it the page shows all. */
  control?: string;
  theme?: 'light' | 'dark';
}

interface SampleFiles {
  (file: string): { default: ComponentType };
  keys(): string[];
}

const files = (
  require as unknown as { context(folder: string, deep: boolean, files: RegExp): SampleFiles }
).context('./samples', false, /\.tsx$/);

const nameOf = (file: string) => file.replace(/^.*\/|\.tsx$/g, '');

/** Every control of the kits in its variants, sizes and states. */
function Kit({ control, theme = 'light' }: KitProps) {
  setLanguage(UserProviderModule.getLanguage());
  const colors = theme === 'dark' ? ThemeDark : ThemeDefault;
  const shown = files.keys().filter((file) => !control || nameOf(file) === control);
  return (
    <SafeAreaProvider>
      <ThemeProvider value={colors}>
        <KZThemeContext value={{ activeTheme: theme, setTheme: () => {} }}>
          <PaperContext value={{ paper: colors.lightPrimary, ink: colors.darkSecondary }}>
            <ZNKContainer>
              <ScrollView style={{ backgroundColor: colors.lightPrimary }}>
                {shown.map((file) => {
                  const ControlSamples = files(file).default;
                  return (
                    <View key={file} style={styles.control} testID={`samples-${nameOf(file)}`}>
                      <Text style={[styles.name, { color: colors.textPrimary }]}>
                        {nameOf(file)}
                      </Text>
                      <ControlSamples />
                    </View>
                  );
                })}
              </ScrollView>
            </ZNKContainer>
          </PaperContext>
        </KZThemeContext>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  control: { padding: 16 },
  name: { marginBottom: 12, fontSize: 20, fontWeight: '700' },
});

AppRegistry.registerComponent('kit', () => Kit);
