import { StyleSheet, View } from 'react-native';
import { useTheme, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface ArticleLanguageSwitcherProps {
  /** The locales in which the article exists. */
  lang: readonly string[];
  selectedLang: string;
  title: string;
  onPress: (code: string) => void;
}

/** Offers an article in its other languages. */
export function ArticleLanguageSwitcher({
  lang,
  selectedLang,
  title,
  onPress,
}: ArticleLanguageSwitcherProps) {
  const { lightStain } = useTheme();
  return (
    <View style={[styles.row, { backgroundColor: lightStain }]}>
      <ZNKText variant="title-3" style={styles.title}>
        {title}
      </ZNKText>
      <View style={styles.buttons}>
        {lang.map((locale) => {
          const code = locale.slice(0, 2);
          const isSelected = code === selectedLang;
          return (
            <ZNKTouchableWrapper
              key={locale}
              testID={`button_change_lang_${code}`}
              accessibilityState={{ selected: isSelected }}
              disabled={isSelected}
              onPress={() => onPress(code)}
            >
              <View style={[styles.button, isSelected && styles.selectedButton]}>
                <ZNKText variant="title-3" ink={isSelected ? 'white' : 'primary-interactive'}>
                  {code.toUpperCase()}
                </ZNKText>
              </View>
            </ZNKTouchableWrapper>
          );
        })}
      </View>
    </View>
  );
}

const { spacing, color } = appResources;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
  },
  title: { flexShrink: 1 },
  buttons: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: spacing.xs,
  },
  button: {
    width: 50,
    alignItems: 'center',
    paddingVertical: spacing.xs,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: color.uiBluePrimary,
    backgroundColor: color.uiLightPrimary,
  },
  selectedButton: {
    borderColor: color.uiLightSecondary,
    backgroundColor: color.uiLightSecondary,
  },
});
