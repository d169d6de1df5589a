import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKModal, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ArticleButtonBar } from './ArticleButtonBar';
import { sortBy } from './articleChoice';
import type { ArticleChoice, ArticleOptions } from './articleRequests';

interface ArticleSortingSheetProps {
  isVisible: boolean;
  options: ArticleOptions;
  onChange: (sorting: ArticleChoice['sortingFilter']) => void;
  onApply: () => void;
  onClose: () => void;
}

/** The ways in which articles can be sorted. The chosen one holds once it is applied. */
export function ArticleSortingSheet({
  isVisible,
  options,
  onChange,
  onApply,
  onClose,
}: ArticleSortingSheetProps) {
  const { height } = useWindowDimensions();
  return (
    <ZNKModal
      isVisible={isVisible}
      animationIn="fadeIn"
      animationOut="fadeOut"
      backdropColor="#000000"
      backdropOpacity={0.7}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
      trayColor={color.uiLightPrimary}
      style={styles.modal}
    >
      <Title />
      <ScrollView
        accessibilityRole="radiogroup"
        style={[styles.options, { maxHeight: height / 2 }]}
      >
        {Object.entries(options).map(([name, isChosen]) => (
          <PressArea
            key={name}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            onPress={() => onChange(sortBy(options, name))}
            style={styles.row}
          >
            <ZNKText style={[styles.name, isChosen && styles.chosen]}>{name}</ZNKText>
            {isChosen && (
              <View>
                <CheckIcon width={20} height={20} accentColor={color.uiBluePrimary} />
              </View>
            )}
          </PressArea>
        ))}
      </ScrollView>
      <ArticleButtonBar
        text={getText('vacation_articles_sorting_cta')}
        buttonStyle={appResources.styles.buttonPrimary}
        onPress={onApply}
      />
    </ZNKModal>
  );
}

/** Stands on the dimmed page, where a press closes the sheet. */
const Title = () => (
  <View pointerEvents="none" style={styles.title}>
    <ZNKText {...useOverlayTitle()} variant="title-3" ink="white">
      {getText('vacation_articles_sorting_title')}
    </ZNKText>
  </View>
);

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  modal: { margin: 0, justifyContent: 'flex-end' },
  title: { paddingHorizontal: spacing.m, paddingBottom: spacing.xs },
  options: { flexGrow: 0, backgroundColor: color.uiLightPrimary },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    borderBottomWidth: border.width.thin,
    borderBottomColor: color.borderSubtle,
  },
  name: { flexShrink: 1 },
  chosen: typography.weightBold,
});
