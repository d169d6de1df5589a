import { StyleSheet, View } from 'react-native';
import { ChevronLeftIcon } from '@/kits/common/pictures/ChevronLeftIcon';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface OrvelNumberedPaginationProps {
  /** How many pages there are. */
  totalData: number;
  /** The page that is shown; the first one is 1. */
  activeIndex: number;
  onPress: (page: number) => void;
}

/** So few pages are all listed. */
const MOST_LISTED = 4;

/** The first page, the last one and those around the active one. A page between them stands for all that are left out. */
function listCells(total: number, active: number) {
  return Array.from({ length: total }, (_, index) => {
    const page = index + 1;
    const distance = Math.abs(page - active);
    const isShown = total <= MOST_LISTED || page === 1 || page === total || distance < 2;
    return { page, isShown, isGap: !isShown && distance === 2 };
  }).filter(({ isShown, isGap }) => isShown || isGap);
}

/** Leads to the pages of a list by their numbers. */
export function OrvelNumberedPagination({
  totalData,
  activeIndex,
  onPress,
}: OrvelNumberedPaginationProps) {
  return (
    <View style={styles.row}>
      {activeIndex > 1 && (
        <ZNKTouchableWrapper
          accessibilityLabel={getText('general_button_previous')}
          onPress={() => onPress(activeIndex - 1)}
        >
          <View style={[styles.cell, styles.step]}>
            <ChevronLeftIcon {...chevron} />
          </View>
        </ZNKTouchableWrapper>
      )}
      {listCells(totalData, activeIndex).map(({ page, isGap }) =>
        isGap ? (
          <View key={page} style={styles.cell}>
            <ZNKText variant="ui-small" style={styles.number}>
              ...
            </ZNKText>
          </View>
        ) : (
          <ZNKTouchableWrapper
            key={page}
            accessibilityState={{ selected: page === activeIndex }}
            onPress={() => onPress(page)}
          >
            <View style={[styles.cell, page === activeIndex && styles.active]}>
              <ZNKText
                variant="ui-small"
                style={[styles.number, page === activeIndex && styles.activeNumber]}
              >
                {page}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
        ),
      )}
      {activeIndex < totalData && (
        <ZNKTouchableWrapper
          accessibilityLabel={getText('general_button_next')}
          onPress={() => onPress(activeIndex + 1)}
        >
          <View style={[styles.cell, styles.step]}>
            <ChevronRightIcon {...chevron} />
          </View>
        </ZNKTouchableWrapper>
      )}
    </View>
  );
}

const { border, color, spacing, typography } = appResources;
const chevron = { width: 16, height: 16, accentColor: color.brandKarvelBlue };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 2,
    paddingVertical: spacing.l,
  },
  cell: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.default,
  },
  step: { backgroundColor: color.uiLightStain },
  active: { backgroundColor: color.brandKarvelBlue },
  number: { ...typography.weightBold, color: color.brandKarvelBlue },
  activeNumber: { color: color.uiLightPrimary },
});
