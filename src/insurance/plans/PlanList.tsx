import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import { PlanListHeader } from '@/insurance/shared/PlanListHeader';
import { appResources } from '@/kits/znk/theme/appResources';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { BookingInfoPanel } from './BookingInfoPanel';
import { PlanCards, type PlanCardsProps } from './PlanCards';
import { useCollapsingPanel } from './useCollapsingPanel';

interface PlanListProps extends PlanCardsProps {
  /** Names the product. */
  header: Pick<InsurancePlanListData, 'title' | 'subtitle' | 'productIcon'>;
  /** Lines in a panel that leaves while the plans are scrolled down. */
  bookingInfo?: string[];
}

export function PlanList({ header, bookingInfo = [], ...cards }: PlanListProps) {
  const [panelHeight, setPanelHeight] = useState(0);
  const hasPanel = bookingInfo.length > 0;
  if (hasPanel && !panelHeight) {
    return (
      <View style={styles.page}>
        <BookingInfoPanel
          bookingInfo={bookingInfo}
          onLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}
        />
        <FullScreenLoading />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <PlanListHeader {...header} />
      </View>
      {hasPanel ? (
        <CardsUnderPanel bookingInfo={bookingInfo} height={panelHeight} {...cards} />
      ) : (
        <PlanCards {...cards} />
      )}
    </View>
  );
}

interface CardsUnderPanelProps extends PlanCardsProps {
  bookingInfo: string[];
  height: number;
}

function CardsUnderPanel({ bookingInfo, height, ...cards }: CardsUnderPanelProps) {
  const { translateY, list } = useCollapsingPanel(height);
  return (
    <View style={styles.content}>
      <PlanCards
        {...cards}
        {...list}
        contentContainerStyle={[
          cards.contentContainerStyle,
          { paddingTop: height + appResources.spacing.s },
        ]}
      />
      <BookingInfoPanel bookingInfo={bookingInfo} translateY={translateY} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightStain },
  /** The panel leaves behind it. */
  header: { zIndex: 1 },
  content: { flex: 1 },
});
