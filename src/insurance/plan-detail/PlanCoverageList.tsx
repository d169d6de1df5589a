import { memo, type Ref } from 'react';
import { Animated, type FlatList, type ScrollViewProps, StyleSheet, View } from 'react-native';
import type {
  InsurancePlanCoverage,
  InsurancePlanDetailData,
} from '@/insurance/shared/insurancePlanDetail';
import { appResources } from '@/kits/znk/theme/appResources';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { PlanCoverageSection } from './PlanCoverageSection';

/** What each list of a plan's details takes beside its content, and hands on to the list that it draws. */
export interface PlanDetailListProps extends Omit<ScrollViewProps, 'ref' | 'children'> {
  /** Receives that list, so that its owner can scroll it. */
  innerRef?: Ref<FlatList>;
}

interface PlanCoverageListProps
  extends PlanDetailListProps,
    Pick<InsurancePlanDetailData, 'insurancePlanCoverageList' | 'insurancePlanCoverageMore'> {
  onOpenMoreCoverageLink: (url: string) => void;
}

/** What a plan covers and what it doesn't. */
export const PlanCoverageList = memo(function PlanCoverageList({
  insurancePlanCoverageList,
  insurancePlanCoverageMore: more,
  onOpenMoreCoverageLink,
  innerRef,
  ...list
}: PlanCoverageListProps) {
  return (
    <Animated.FlatList<InsurancePlanCoverage>
      {...list}
      ref={innerRef}
      data={insurancePlanCoverageList}
      keyExtractor={flatListKeyExtractor}
      ItemSeparatorComponent={Divider}
      renderItem={({ item }) => (
        <PlanCoverageSection
          type={item.coverageType}
          name={item.coverageName}
          benefitList={item.coverageBenefitList}
          coverageNotCoveredLess={item.coverageNotCoveredLess}
          coverageNotCoveredMore={item.coverageNotCoveredMore}
          onOpenMoreCoverageLink={onOpenMoreCoverageLink}
        />
      )}
      ListFooterComponent={
        more?.coverageMoreBenefitList?.length ? (
          <PlanCoverageSection
            type={more.coverageMoreType}
            name={more.coverageMoreName}
            benefitList={more.coverageMoreBenefitList}
            onOpenMoreCoverageLink={onOpenMoreCoverageLink}
          />
        ) : null
      }
    />
  );
});

const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  divider: {
    height: appResources.border.width.thin,
    backgroundColor: appResources.color.uiLightNeutral,
  },
});
