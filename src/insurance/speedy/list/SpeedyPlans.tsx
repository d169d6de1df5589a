import { type Dispatch, type SetStateAction, useRef, useState } from 'react';
import { SPEEDY_CHANNEL_TYPE } from '@/insurance/shared/insuranceConstants';
import type { SpeedyPlan, SpeedyPlanListResponse } from '@/insurance/shared/speedyAnswers';
import { SubmitDialogs } from '@/insurance/speedy/booking/SubmitDialogs';
import { useSpeedyBooking } from '@/insurance/speedy/booking/useSpeedyBooking';
import { SpeedyBenefitDetailSheet } from '@/insurance/speedy/detail/SpeedyBenefitDetailSheet';
import { useSpeedyCheckoutV2Tracking } from '@/insurance/speedy/SpeedyCheckoutV2Tracking';
import {
  getContinueLabel,
  getCreatedLabel,
  getPlanLabel,
  type SpeedyOffer,
} from '@/insurance/speedy/speedyLabels';
import { formatPrices, getCharge, getTotal } from '@/insurance/speedy/speedyPrices';
import { useRoomUnder } from '@/insurance/speedy/useRoomUnder';
import { isDayBefore } from '@/kits/common/calendar/monthDays';
import { KZText } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { dateToYearMonthDay, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { SpeedyBreadcrumb } from './SpeedyBreadcrumb';
import { SpeedyContextHeader } from './SpeedyContextHeader';
import { SpeedyCoverageDateField } from './SpeedyCoverageDateField';
import { SpeedyPage } from './SpeedyPage';
import { SpeedyPlanCard } from './SpeedyPlanCard';
import { SpeedyPriceFooter } from './SpeedyPriceFooter';

type PlanId = SpeedyPlan['spec']['id'];

/** What the customer has chosen so far. */
export interface SpeedyChoice {
  /** In the order in which they were added. */
  planIds?: PlanId[];
  coverageDate?: Date;
}

interface SpeedyPlansProps extends NavigationProps, SpeedyOffer {
  answer: SpeedyPlanListResponse;
  plans: SpeedyPlan[];
  choice: SpeedyChoice;
  setChoice: Dispatch<SetStateAction<SpeedyChoice>>;
  onChangeBooking: () => void;
}

/** The plans on offer. The only one for a booking opens by itself, and can be booked from there. */
export function SpeedyPlans({
  route,
  answer,
  plans,
  choice,
  setChoice,
  onChangeBooking,
  navigation,
}: SpeedyPlansProps) {
  const { headerWithContext = {}, headerWithoutContext = {}, receiptInfo } = answer;
  const { channelType } = route;
  const offer = { route, answer };
  const hasContext = channelType !== SPEEDY_CHANNEL_TYPE.WITHOUT_CONTEXT;
  const isQuickFlow = channelType === SPEEDY_CHANNEL_TYPE.WITH_CONTEXT && plans.length === 1;

  const tracking = useSpeedyCheckoutV2Tracking();
  const chosenAtFirst = isQuickFlow ? plans.map(({ spec }) => spec.id) : [];
  const { planIds = chosenAtFirst } = choice;
  const selection = planIds.flatMap((id) => plans.find(({ spec }) => spec.id === id) ?? []);
  const [openedAt] = useState(() => new Date());
  const minDate = yearMonthDayToDate(headerWithoutContext.minCoverageDate);
  const offeredDate = hasContext
    ? undefined
    : yearMonthDayToDate(headerWithoutContext.defaultCoverageDate);
  const { coverageDate: chosenDate } = choice;
  // The next morning the chosen day may be too early.
  const isInTime = chosenDate && !(minDate && isDayBefore(chosenDate, minDate));
  const coverageDate = isInTime ? chosenDate : (offeredDate ?? openedAt);
  /** The sheet shows its plan until it has gone. */
  const [sheetPlan, setSheetPlan] = useState(plans[0]);
  const [isSheetOpen, setIsSheetOpen] = useState(isQuickFlow);
  const isLeaving = useRef(false);
  const { room, onLayout } = useRoomUnder(120);

  // The sheet also books the only plan after it was removed below.
  const booked = isQuickFlow ? plans : selection;
  const closeSheet = () => setIsSheetOpen(false);
  const { book, isSubmitting, hasFailed, forgetFailure } = useSpeedyBooking({
    channelType,
    answer,
    selection: booked,
    coverageDate,
    onLeave(response) {
      if (response) {
        const day = dateToYearMonthDay(coverageDate);
        const label = getCreatedLabel(offer, booked, response, day);
        tracking.trackCreatedBookingBySkippingBookingPage(label);
      }
      closeSheet();
    },
  });
  const choose = ({ spec }: SpeedyPlan, isAdded: boolean) => {
    // A second tap would take back what the first has done, or meet the footer that comes with the first plan.
    noteChangeUnderFinger();
    // A slow phone may hear it before it shows the first.
    setChoice(({ planIds: ids = chosenAtFirst, ...others }) => {
      const rest = ids.filter((id) => id !== spec.id);
      return { ...others, planIds: isAdded ? [...rest, spec.id] : rest };
    });
  };
  const dialogs = (isInFront: boolean) => (
    <SubmitDialogs
      isSubmitting={isInFront && isSubmitting}
      hasFailed={isInFront && hasFailed}
      onClose={forgetFailure}
    />
  );
  const agentBookingId = answer.InsuranceBookingPageSpec?.agentBookingId;
  const detailLabel = getPlanLabel(offer, sheetPlan);

  return (
    <>
      <SpeedyPage
        room={selection.length > 0 ? room : undefined}
        header={
          <>
            <SpeedyBreadcrumb />
            {hasContext ? (
              <SpeedyContextHeader
                {...headerWithContext}
                buttonLabel={headerWithContext.changeLabel}
                onButtonClick={onChangeBooking}
              />
            ) : (
              <SpeedyCoverageDateField
                label={headerWithoutContext.label}
                selectedDate={coverageDate}
                onDateChange={(date) => setChoice((latest) => ({ ...latest, coverageDate: date }))}
                minDate={minDate}
                maxDate={yearMonthDayToDate(headerWithoutContext.maxCoverageDate)}
              />
            )}
          </>
        }
      >
        <KZText variant="titleSmall">{getText('ins_speedy_select_plan')}</KZText>
        {plans.map((plan) => {
          const { price, basePrice } = formatPrices(plan);
          const { badge } = plan;
          return (
            <SpeedyPlanCard
              key={plan.spec.id}
              name={plan.planTitle}
              description={plan.cardDescription}
              benefits={plan.benefits}
              paxLabel={plan.unitType}
              productIconURL={plan.productIcon}
              finalPrice={price}
              basePrice={basePrice}
              additionalInfo={
                badge && { iconURL: badge.icon, text: badge.label, color: badge.color }
              }
              addButtonLabel={plan.addActionLabel}
              removeButtonLabel={plan.removeActionLabel}
              benefitDetailButtonLabel={plan.readDetailsLabel}
              isSelected={planIds.includes(plan.spec.id)}
              onAdd={() => choose(plan, true)}
              onRemove={() => choose(plan, false)}
              onBenefitDetailClick={() => {
                tracking.trackSeeDetailsClick(getPlanLabel(offer, plan));
                setSheetPlan(plan);
                setIsSheetOpen(true);
              }}
            />
          );
        })}
      </SpeedyPage>
      {selection.length > 0 && (
        <SpeedyPriceFooter
          totalPrice={currencyValueFormatter.format(getTotal(selection))}
          selectedItems={selection.map((plan) => ({
            name: plan.planTitle,
            price: currencyValueFormatter.format(getCharge(plan)),
          }))}
          recipientInfo={receiptInfo}
          isActionButtonLoading={isSubmitting}
          onActionButtonClick={() => {
            tracking.trackContinueClick(getContinueLabel(offer, selection));
            book();
          }}
          onLayout={onLayout}
        />
      )}
      {dialogs(!isSheetOpen)}
      <SpeedyBenefitDetailSheet
        isVisible={isSheetOpen}
        onClose={() => {
          isLeaving.current = isQuickFlow;
          closeSheet();
        }}
        // Not before: a second tap on its close button would meet the way back of the screen below.
        onHide={() => {
          if (isLeaving.current && navigation.isFocused()) navigation.goBack();
        }}
        title={hasContext ? headerWithContext.title : undefined}
        subTitle={
          hasContext && agentBookingId
            ? getText('ins_speedy_list_booking_id', { bookingId: agentBookingId })
            : undefined
        }
        specId={sheetPlan.spec.specId}
        insurancePlanId={sheetPlan.spec.id}
        trackingDetailSpec={{ ...detailLabel, plan_id: String(sheetPlan.spec.id) }}
        footer={{
          ...formatPrices(sheetPlan, isQuickFlow ? sheetPlan.numOfUnit : 1),
          recipientInfo: isQuickFlow ? receiptInfo : undefined,
          actionButtonLabel: getText(
            isQuickFlow ? 'ins_speedy_list_submit_button' : 'ins_speedy_detail_add_button',
          ),
          addedLabel: getText('ins_speedy_detail_added_button'),
          isAdded: planIds.includes(sheetPlan.spec.id),
          isQuickFlow,
          isActionButtonLoading: isSubmitting,
          onActionButtonClick() {
            if (isQuickFlow) {
              book();
              return;
            }
            choose(sheetPlan, true);
            closeSheet();
          },
        }}
      >
        {dialogs(isSheetOpen)}
      </SpeedyBenefitDetailSheet>
    </>
  );
}
