import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bookPlan } from '@/insurance/booking-provider/bookPlan';
import { useHasCallPage } from '@/insurance/life-health/useHasCallPage';
import { type InsuranceProductType, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { TelemarketingBackConfirmation } from '@/insurance/telemarketing/TelemarketingBackConfirmation';
import { TelemarketingEntryButton } from '@/insurance/telemarketing/TelemarketingEntryButton';
import { TelemarketingSuccessTray } from '@/insurance/telemarketing/TelemarketingSuccessTray';
import { PAGE_IDENTIFIER } from '@/insurance/telemarketing/telemarketingPageConstants';
import { type PullSectionsHandle, PullSectionsView } from '@/kits/common/scroll/PullSectionsView';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { HandledModal, ModalHandler, WindowHoldContext } from '@/platform/HandledModal';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { TermLifeDetailTracking } from './TermLifeDetailTracking';
import { TermLifeDetailView } from './TermLifeDetailView';
import type { TermLifePageTracking } from './TermLifePageTracking';
import { TermLifePlanView } from './TermLifePlanView';
import type { TermLifeOffer } from './termLifeForm';
import { useTermLifeChoice } from './useTermLifeChoice';

interface TermLifeFormV2PageProps extends NavigationProps, Required<TermLifeOffer> {
  tracking: TermLifePageTracking;
}

/** Two sections about the same choice: the plans above, the insured person and the price below. */
export function TermLifeFormV2Page({
  form,
  planList,
  first,
  tracking,
  navigation,
}: TermLifeFormV2PageProps) {
  const [detailTracking] = useState(() => new TermLifeDetailTracking());
  const [modals] = useState(() => new ModalHandler());
  const [sectionPosition, setSectionPosition] = useState<'above' | 'below'>('above');
  const sections = useRef<PullSectionsHandle>(null);
  const hasCallPage = useHasCallPage() ?? false;
  const { shown, isPricing, choose, getPlanId } = useTermLifeChoice(first);
  const { insuranceSpecTermLife, maximumCoverageValue, plan: selectedPlan, offered } = shown;
  const maximumCoverage = String(insuranceSpecTermLife.maximumCoverage);

  // A second tap isn't meant for the section that comes into view.
  const goBack = useOneAtATime(async () => {
    if (sectionPosition === 'above') {
      navigation.goBack();
      return;
    }
    sections.current?.scrollToAbove();
    await untilOpened();
  });
  const goBelow = useOpeningPress((scrollToBelow: () => void) => {
    tracking.trackClickContinuePlanDetail();
    scrollToBelow();
    detailTracking.trackLoadPageDetail();
  });
  // The phone shows one window at a time: the popup waits for those that the page has open.
  const holdWindow = useCallback(() => modals.hold(modals), [modals]);

  const selectPlan = (plan: InsurancePlan) => {
    if (plan.planId === getPlanId()) return;
    tracking.trackSelectPlan(plan, maximumCoverageValue);
    choose({ plan });
  };
  const changeCoverage = (key: string, keyValue?: CurrencyValue) => {
    tracking.trackClickCoverageAmount(keyValue);
    const group = planList.insurancePlanList?.find((other) => other.key === key);
    const plan = group?.insurancePlans?.[0];
    if (plan) choose({ plan, person: { maximumCoverage: key }, maximumCoverageValue: keyValue });
    else tellAtBottom(getText('ins_term_life_new_empty_plan'));
  };
  const book = async () => {
    const priced = offered ?? (await choose({}));
    if (!priced) return;
    if (!priced.plan) {
      tellAtBottom(getText('ins_term_life_new_empty_plan'));
      return;
    }
    // A price that has only just come wants to be seen first.
    if (!offered) return;
    detailTracking.trackClickSelectChangePlanButton();
    const { planId, totalPrice } = priced.plan;
    const productType =
      navigation.getParam<InsuranceProductType | undefined>('productType') ??
      PRODUCT_TYPE.TERM_LIFE;
    bookPlan({ insurancePlanId: planId, productType, insuranceSpecTermLife }, totalPrice);
  };

  const insuranceProductSpec = { productType: PRODUCT_TYPE.TERM_LIFE, insuranceSpecTermLife };
  const isCallOffered = hasCallPage && sectionPosition === 'above';
  return (
    <TelemarketingBackConfirmation
      navigation={navigation}
      overrideBackButton={isCallOffered}
      pageIdentifier={PAGE_IDENTIFIER.LIFE_INSURANCE}
      insuranceProductSpec={insuranceProductSpec}
      title={getText('ins_fwd_life_page_title')}
      goBack={goBack}
    >
      <View style={styles.page}>
        <WindowHoldContext value={holdWindow}>
          {isCallOffered && (
            <TelemarketingEntryButton insuranceProductSpec={insuranceProductSpec} />
          )}
          {/* It opens with the page alone, so it stays where the page is left for the lower section. */}
          {hasCallPage && <TelemarketingSuccessTray />}
          <PullSectionsView
            ref={sections}
            onScrollToAbove={() => setSectionPosition('above')}
            onScrollToBelow={() => setSectionPosition('below')}
            renderAboveView={({ isPulling, scrollToBelow }) => (
              <TermLifePlanView
                data={form}
                planListInfo={planList}
                maximumCoverage={maximumCoverage}
                maximumCoverageValue={maximumCoverageValue}
                selectedPlan={selectedPlan}
                planDetailInfo={shown.detail}
                onSelectPlan={selectPlan}
                onChangeMaxCoverage={changeCoverage}
                isPulling={isPulling}
                scrollToBelow={() => {
                  goBelow(scrollToBelow);
                }}
                tracking={tracking}
              />
            )}
            renderBelowView={() => (
              <TermLifeDetailView
                data={form}
                planDate={insuranceSpecTermLife.dateOfBirth}
                planOccupation={insuranceSpecTermLife.termLifeOccupation}
                selectedPlan={selectedPlan}
                planPriceSelected={offered?.plan}
                maximumCoverage={maximumCoverage}
                maximumCoverageValue={maximumCoverageValue}
                onDateChange={(dateOfBirth) => {
                  detailTracking.trackClickDate(dateOfBirth);
                  choose({ person: { dateOfBirth } });
                }}
                onChangeOccupation={(termLifeOccupation) => {
                  if (termLifeOccupation === insuranceSpecTermLife.termLifeOccupation) return;
                  detailTracking.trackOccupation(termLifeOccupation);
                  choose({ person: { termLifeOccupation } });
                }}
                onChangeMaxCoverage={changeCoverage}
                onSelectPlanBottom={(plan, key) =>
                  choose({ plan, person: { maximumCoverage: key } }, true)
                }
                onSubmit={book}
                modals={modals}
                tracking={detailTracking}
              />
            )}
          />
        </WindowHoldContext>
        <HandledModal
          Modal={LoadingPopup}
          visibilityPropName="visible"
          handler={modals}
          isVisible={isPricing}
        />
      </View>
    </TelemarketingBackConfirmation>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightNeutral },
});
