import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { dateUtils } from '@/shared/dates/dateUtils';
import { BottomSheet } from '@/shared/modals/BottomSheet';
import { ClaimHistoryFilterForm } from './ClaimHistoryFilterForm';
import { type ClaimHistoryFilterValue, FILTER_TYPE } from './claimHistoryPeriod';

interface ClaimHistoryFilterProps {
  onFilterChange: (filter: ClaimHistoryFilterValue) => void;
  /** Whether the claims are still on their way: then the filter waits. */
  isLoading: boolean;
}

/** Says what time the claims are from, and lets another be chosen. */
export function ClaimHistoryFilter({ onFilterChange, isLoading }: ClaimHistoryFilterProps) {
  const [isVisible, setIsVisible] = useState(false);
  const [filter, setFilter] = useState<ClaimHistoryFilterValue>();
  const apply = (chosen: ClaimHistoryFilterValue) => {
    setFilter(chosen);
    onFilterChange(chosen);
    setIsVisible(false);
  };
  return (
    <View style={styles.bar}>
      <ZNKText variant="ui-small" style={styles.summary}>
        {filter?.type === FILTER_TYPE.OTHER
          ? [filter.from, filter.to].map(formatDay).join(' - ')
          : getText('ins_claim_history_filter_default')}
      </ZNKText>
      <ZNKTouchableWrapper
        disabled={isLoading}
        hitSlop={spacing.s}
        onPress={() => setIsVisible(true)}
      >
        <View style={[styles.button, isLoading && styles.waiting]}>
          <LineIcon
            width={16}
            height={16}
            accentColor={color.brandKarvelBlue}
            path="M4 6h16M7 12h10M10 18h4"
          />
          <ZNKText variant="ui-small" style={styles.link}>
            {getText('ins_claim_history_filter_label')}
          </ZNKText>
        </View>
      </ZNKTouchableWrapper>
      <BottomSheet
        variant="tray"
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
        title={getText('ins_claim_history_tray_filter')}
      >
        <ClaimHistoryFilterForm filter={filter} onApply={apply} />
      </BottomSheet>
    </View>
  );
}

const formatDay = (day: Date) => dateUtils.formatDate(day, 'dd MMM yyyy');

const { border, color, opacity, spacing, typography } = appResources;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 48,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    borderBottomWidth: border.width.thin,
    borderColor: color.uiLightSecondary,
    backgroundColor: color.uiLightPrimary,
  },
  summary: { flex: 1 },
  button: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  waiting: { opacity: opacity.translucent() },
  link: { ...typography.weightMedium, color: color.brandKarvelBlue },
});
