import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKText, ZNKTray } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { promoListTracker } from '@/promo/shared/promoListTracker';
import { FilterIcon } from './FilterIcon';
import { PromoFilterTray, type PromoFilterTrayProps } from './PromoFilterTray';
import { DEFAULT_SORT, type PromoFilterGroup, type PromoSortOption } from './promoCategoryQueries';

export interface PromoFilterButtonProps {
  sort: PromoSortOption[];
  filter: PromoFilterGroup[];
  /** What the list was asked for last. The choice begins there, and then goes its own way. */
  applied: { sort: string; filter: string[] };
  /** What every event of the button and its tray tells. */
  trackingParams: Record<string, string>;
  onFilter: (sortBy: string, values: string[]) => void;
}

/** Opens the tray in which a list is sorted and narrowed. What was chosen there stays until the next time. */
export function PromoFilterButton({
  sort,
  filter,
  applied,
  trackingParams,
  onFilter,
}: PromoFilterButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [sortBy, setSortBy] = useState(applied.sort);
  const [values, setValues] = useState(applied.filter);
  const isChosen = values.length > 0 || sortBy !== DEFAULT_SORT;
  const close = () => setIsOpen(false);

  const tray: PromoFilterTrayProps = {
    sort,
    filter,
    sortBy,
    values,
    isChosen,
    onSort(value) {
      promoListTracker.trackClickSort({ ...trackingParams, sortBy: value });
      setSortBy(value);
    },
    onToggle: (value) =>
      setValues((chosen) =>
        chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value],
      ),
    onReset() {
      setSortBy(DEFAULT_SORT);
      setValues([]);
    },
    onApply() {
      promoListTracker.trackClickApplyFilter({
        ...trackingParams,
        filterBy: values.join(','),
        sortBy,
      });
      close();
      onFilter(sortBy, values);
    },
  };
  return (
    <>
      <PressArea
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => {
          setIsOpen(true);
          promoListTracker.trackClickFilter({ ...trackingParams, sortBy });
        }}
        style={styles.button}
      >
        <FilterIcon isActive={isChosen} />
        <ZNKText variant="ui-small" numberOfLines={1}>
          {getText('promo_filter_button')}
        </ZNKText>
      </PressArea>
      <ZNKTray
        {...tray}
        isVisible={isOpen}
        title={getText('promo_filter_tray_title')}
        withCloseButton
        isSwipeEnabled={false}
        component={PromoFilterTray}
        onDismiss={close}
      />
    </>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  button: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderRadius: 999,
    backgroundColor: color.uiLightPrimary,
  },
});
