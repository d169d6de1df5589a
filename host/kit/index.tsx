/*
 * Registers a page that shows the controls' samples, either all of them or the one that is asked
 * for by name. The files in the samples folder are the source: their names make the list of links,
 * the headings and the test ids, and each file's default export is drawn under its name. Kit sets
 * the language before it loads any of those modules, and passes one theme down to both kits and to
 * the paper behind the samples.
 */
import { type ComponentType, type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { AppRegistry, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { KZThemeContext } from '@/kits/kz';
import {
  ThemeDark,
  ThemeDefault,
  ThemeProvider,
  ZNKButton,
  ZNKContainer,
  ZNKSwitch,
} from '@/kits/znk';
import { setLanguage } from '@/localisation/i18nFacade';
import { OpenRoot } from '@/platform/OpenRoot';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { ControlList } from './ControlList';
import { PaperContext } from './Sample';
import '../booking/VisaOffer';
import '../insurance/ProductFormRoot';

interface KitProps {
  /**
   * Passed on unchanged to OpenRoot.
   */
  rootTag: number;
  /** The name of the one control to show; without it the page shows all. */
  control?: string;
  /**
   * Only the theme to begin with; the switch in the bar takes over from there.
   */
  theme?: 'light' | 'dark';
}

/**
 * The part of a bundler's module context that is used here: call it with a key to load that file,
 * or ask it for its keys.
 */
interface SampleFiles {
  (file: string): { default: ComponentType };
  keys(): string[];
}

/**
 * The bundler resolves this call while it builds, so the folder and the pattern have to stay
 * literals. The cast only adds the type. Subfolders are left out, and a new file in the folder
 * joins the page without being listed anywhere.
 */
const files = (
  require as unknown as { context(folder: string, deep: boolean, files: RegExp): SampleFiles }
).context('./samples', false, /\.tsx$/);

/**
 * The global flag lets one replace cut both ends: './BottomSheet.tsx' becomes 'BottomSheet'.
 */
const names = files.keys().map((file) => file.replace(/^.*\/|\.tsx$/g, ''));

/**
 * Used both to mark a sample's view and to find it again, so the links keep working if the form of
 * the id changes.
 */
const testIdOf = (name: string) => `samples-${name}`;

/** Only browsers show this page. */
const showSamples = (name: string) =>
  document.querySelector(`[data-testid="${testIdOf(name)}"]`)?.scrollIntoView();

/** Every control of the kits in its variants, sizes and states. */
function Kit({ rootTag, control, theme: firstTheme = 'light' }: KitProps) {
  // Has to come before files is called below: some sample modules, such as ContactUsComponents,
  // read their texts as they load and would keep those of another language.
  setLanguage(UserProviderModule.getLanguage());
  // Later changes of the theme prop have no effect, because useState reads its argument on the
  // first render only.
  const [theme, setTheme] = useState(firstTheme);
  const colors = theme === 'dark' ? ThemeDark : ThemeDefault;
  const page = useRef<ScrollView>(null);

  return (
    <OpenRoot rootTag={rootTag}>
      <SafeAreaProvider>
        <ThemeProvider value={colors}>
          <KZThemeContext value={{ activeTheme: theme, setTheme: () => {} }}>
            <PaperContext value={{ paper: colors.lightPrimary, ink: colors.darkSecondary }}>
              <ZNKContainer>
                <View style={[styles.bar, { backgroundColor: colors.lightPrimary }]}>
                  <ZNKButton
                    variant="text"
                    size="small"
                    text="Controls"
                    onPress={() => page.current?.scrollTo({ y: 0, animated: false })}
                  />
                  <View style={styles.theme}>
                    <Text style={{ color: colors.textPrimary }}>Dark</Text>
                    <ZNKSwitch
                      accessibilityLabel="Dark"
                      value={theme === 'dark'}
                      onChange={(isDark) => setTheme(isDark ? 'dark' : 'light')}
                    />
                  </View>
                </View>
                <ScrollView ref={page} style={{ backgroundColor: colors.lightPrimary }}>
                  <WithoutFirstFocus>
                    {!control && <ControlList names={names} onPress={showSamples} />}
                    {names
                      .filter((name) => !control || name === control)
                      .map((name) => {
                        // Turns the name back into the context's key, so it must undo exactly what
                        // was cut from it. With a control given, the filter leaves the other files
                        // unloaded. The capital letter makes JSX treat the variable as a
                        // component.
                        const ControlSamples = files(`./${name}.tsx`).default;
                        return (
                          <View key={name} testID={testIdOf(name)} style={styles.control}>
                            <Text style={[styles.name, { color: colors.textPrimary }]}>{name}</Text>
                            <ControlSamples />
                          </View>
                        );
                      })}
                  </WithoutFirstFocus>
                </ScrollView>
              </ZNKContainer>
            </PaperContext>
          </KZThemeContext>
        </ThemeProvider>
      </SafeAreaProvider>
    </OpenRoot>
  );
}

/** A field that takes the focus as it appears would scroll the page to itself. */
function WithoutFirstFocus({ children }: PropsWithChildren) {
  // Starts as true so that the children are already inert when they are first mounted; turning it
  // on later would come after a field has taken the focus.
  const [isInert, setIsInert] = useState(true);
  // Effects of children run before those of their parent, so a child that focuses itself in its
  // own mount effect is still held back. The empty list makes this run once per mount.
  useEffect(() => setIsInert(false), []);
  return <View {...{ inert: isInert }}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  theme: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  control: { padding: 16 },
  name: { marginBottom: 12, fontSize: 20, fontWeight: '700' },
});

// The host starts the page by this name, and the props it passes reach Kit.
AppRegistry.registerComponent('kit', () => Kit);
