import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LogEventName } from '@/article-kit/explorePageTracking';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { RefreshIcon } from '@/kits/common/pictures/RefreshIcon';
import { ZNKLineDivider, ZNKText, ZNKTouchableWrapper, ZNKTray } from '@/kits/znk';
import { TurningChevron, useChevronTurn } from '@/kits/znk/controls/TurningChevron';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { FilterOption } from '@/user/explore/article/articleFeed';
import type { TrackEvent } from './trackEvent';

interface OrvelFilterBarProps {
  data?: FilterOption[];
  /** The values by which the list is filtered now. */
  applied: string[];
  /** Stands there while nothing is applied. */
  label?: string;
  onChange: (values: string[]) => void;
  onTrack: TrackEvent;
}

/** Says by what a list is filtered, and opens the tray that changes it. */
export function OrvelFilterBar({
  data = [],
  applied,
  label,
  onChange,
  onTrack,
}: OrvelFilterBarProps) {
  const [trayValues, setTrayValues] = useState(applied);
  const [known, setKnown] = useState(applied);
  // A filter that failed is taken back, and its ticks with it.
  if (known !== applied) {
    setKnown(applied);
    setTrayValues(applied);
  }
  const [isTrayVisible, setIsTrayVisible] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  const turn = useChevronTurn(isExpanded);
  const isFiltered = applied.length > 0;

  const labelsOf = (values: string[]) =>
    values.flatMap((value) => data.find((option) => option.value === value)?.label ?? []);
  const report = (eventItem: string, filters?: string[]) =>
    onTrack({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem,
      ...(filters && { listFilter: JSON.stringify(filters) }),
    });

  const openTray = () => {
    setIsTrayVisible(true);
    report('EXPLORE_OPEN_TRAY_FILTER');
  };
  const closeTray = () => setIsTrayVisible(false);
  const tick = (values: string[]) => {
    report('EXPLORE_CLICK_APPLY_FILTER', labelsOf(values));
    setTrayValues(values);
  };
  const apply = () => {
    closeTray();
    onChange(trayValues);
  };
  const reset = () => {
    report('EXPLORE_CLICK_RESET_FILTER', applied);
    setIsExpanded(false);
    onChange([]);
  };

  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <View style={styles.left}>
          {isFiltered ? (
            <ZNKTouchableWrapper
              accessibilityState={{ expanded: isExpanded }}
              onPress={() => setIsExpanded(!isExpanded)}
            >
              <View style={styles.button}>
                <ZNKText variant="ui-small" numberOfLines={1} style={styles.text}>
                  {`${applied.length} ${getText('orvel_tray_filter_count')}`}
                </ZNKText>
                <TurningChevron turn={turn} {...icon} />
              </View>
            </ZNKTouchableWrapper>
          ) : (
            <ZNKText variant="ui-small" numberOfLines={1}>
              {label}
            </ZNKText>
          )}
        </View>
        {isFiltered && (
          <ZNKTouchableWrapper onPress={reset}>
            <View style={styles.button}>
              <RefreshIcon {...icon} />
              <ZNKText variant="ui-small" style={styles.action}>
                {getText('orvel_reset_search_history')}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
        )}
        <ZNKTouchableWrapper onPress={openTray}>
          <View style={styles.button}>
            <LineIcon {...icon} path="M4 6h16M7 12h10M10 18h4" />
            <ZNKText variant="ui-small" style={styles.action}>
              {getText('orvel_filter_article')}
            </ZNKText>
          </View>
        </ZNKTouchableWrapper>
      </View>
      {isFiltered && isExpanded && (
        <>
          <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />
          <ZNKText variant="ui-small" ink="secondary" style={styles.labels}>
            {labelsOf(applied).join(', ')}
          </ZNKText>
        </>
      )}
      <ZNKTray
        isVisible={isTrayVisible}
        title={getText('orvel_filter_article')}
        content={ZNKTray.CHECKBOX_TYPE}
        options={data}
        value={trayValues}
        onChange={(values) => tick(values as string[])}
        primaryButtonText={getText('general_form_vd_select_field_primary_button')}
        onPrimaryButtonPress={apply}
        secondaryButtonText={getText('general_form_vd_select_field_secondary_button')}
        onSecondaryButtonPress={closeTray}
        onDismiss={closeTray}
      />
    </View>
  );
}

const { color, elevation, spacing, typography } = appResources;
const icon = { width: 20, height: 20, accentColor: color.uiBluePrimary };

const styles = StyleSheet.create({
  bar: { zIndex: 1, backgroundColor: color.uiLightPrimary, ...elevation.raised },
  row: { flexDirection: 'row', alignItems: 'center', height: 44, paddingRight: spacing.xs },
  left: { flex: 1, alignItems: 'flex-start', paddingLeft: spacing.m },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    height: 44,
    maxWidth: '100%',
    paddingRight: spacing.xs,
  },
  text: { flexShrink: 1 },
  action: { ...typography.weightBold, color: color.uiBluePrimary },
  labels: { paddingHorizontal: spacing.m, paddingVertical: spacing.xs },
});
