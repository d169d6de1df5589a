import { SectionList, StyleSheet, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKButton, ZNKCheckbox, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { FullScreenModal } from '@/shared/modals/FullScreenModal';
import { ArticleButtonBar } from './ArticleButtonBar';
import { clearFilters, toggleFilter } from './articleChoice';
import type { ArticleChoice, ArticleFilterSection } from './articleRequests';

interface ArticleFilterModalProps {
  isVisible: boolean;
  filters: ArticleFilterSection[];
  onChange: (filters: ArticleChoice['filters']) => void;
  onApply: () => void;
  onClose: () => void;
}

/** What articles can be filtered by. Nothing of it holds before it is applied. */
export const ArticleFilterModal = ({
  isVisible,
  filters,
  onChange,
  onApply,
  onClose,
}: ArticleFilterModalProps) => (
  <FullScreenModal isVisible={isVisible} onCloseButtonPress={onClose}>
    <View style={styles.page}>
      <Header onClose={onClose} onReset={() => onChange(clearFilters(filters))} />
      <SectionList
        sections={filters.map((section) => ({ ...section, data: Object.keys(section.items) }))}
        keyExtractor={(name) => name}
        stickySectionHeadersEnabled
        renderSectionHeader={({ section }) => (
          <View style={styles.heading}>
            <ZNKText variant="title-3" numberOfLines={1} accessibilityRole="header">
              {section.sectionTitle}
            </ZNKText>
          </View>
        )}
        renderItem={({ item: name, section: { type, items } }) => (
          <View style={styles.row}>
            <ZNKCheckbox
              label={name}
              value={items[name]}
              onChange={() => onChange(toggleFilter(filters, type, name))}
              style={styles.option}
            />
          </View>
        )}
        style={styles.list}
      />
      <ArticleButtonBar
        text={getText('vacation_articles_filter_cta')}
        buttonStyle={appResources.styles.buttonMainCta}
        onPress={onApply}
      />
    </View>
  </FullScreenModal>
);

const Header = ({ onClose, onReset }: { onClose: () => void; onReset: () => void }) => (
  <View style={[styles.header, { paddingTop: ZNKUtil.getStatusBarHeight() }]}>
    <View style={[styles.bar, { height: ZNKUtil.getNavBarHeight() }]}>
      <ZNKTouchableWrapper accessibilityLabel={getText('general_button_close')} onPress={onClose}>
        <View style={styles.close}>
          <CloseIcon width={24} height={24} accentColor={color.uiLightPrimary} />
        </View>
      </ZNKTouchableWrapper>
      <ZNKText {...useOverlayTitle()} variant="title-1" numberOfLines={1} style={styles.title}>
        Filter
      </ZNKText>
      <ZNKButton text="RESET" buttonStyle={appResources.styles.buttonTextWhite} onPress={onReset} />
    </View>
  </View>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  header: { backgroundColor: color.brandKarvelBlue },
  bar: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing.m },
  close: { height: '100%', justifyContent: 'center', paddingHorizontal: spacing.m },
  title: { flex: 1, color: color.uiLightPrimary },
  list: { flex: 1 },
  heading: {
    height: 40,
    justifyContent: 'flex-end',
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.xxs,
    backgroundColor: color.uiLightPrimary,
  },
  row: {
    minHeight: 46,
    justifyContent: 'center',
    marginLeft: spacing.m,
    borderBottomWidth: border.width.thin,
    borderBottomColor: color.borderSubtle,
  },
  option: {
    flexGrow: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: spacing.xs,
    paddingLeft: 0,
  },
});
