import { useEffect, useRef, useState } from 'react';
import { fetchInsurancePlans } from '@/insurance/shared/fetchInsurancePlans';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import { fetchInsurancePlanDetail } from '@/insurance/shared/insurancePlanDetailActions';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InsuranceSpecTermLife } from '@/insurance/shared/insuranceSpecs';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { useIsOpen } from '@/insurance/shared/useIsOpen';
import { getText } from '@/localisation/i18nFacade';
import { useLatest } from '@/platform/useLatest';
import { demandContent } from '@/shared/queries/noContent';
import {
  getDetailRequest,
  getPlansRequest,
  type TermLifeChoice,
  type TermLifeOffer,
} from './termLifeForm';

interface Choice extends TermLifeChoice {
  /** Nothing until it is there. */
  detail?: InsurancePlanDetailData;
  /** Nothing until it is known. Without a plan this one isn't sold to this person. */
  offered?: { plan?: InsurancePlan };
}

/** What the page shows: until the details of another plan are there, those of the last one. */
interface Shown extends Omit<Choice, 'plan'> {
  plan?: InsurancePlan;
}

/** A new plan comes with the sum that it insures. Date and occupation come alone. */
interface TermLifeChange extends Partial<Omit<TermLifeChoice, 'insuranceSpecTermLife'>> {
  person?: InsuranceSpecTermLife;
}

/**
 * Keeps what the customer chooses, and asks what it costs. A price never outlives the choice that it was asked for,
 * and a change that can't be priced leaves plan and sum as they were.
 */
export function useTermLifeChoice(first: NonNullable<TermLifeOffer['first']>) {
  const [shown, setShown] = useState<Shown>(first);
  const [isPricing, setIsPricing] = useState(false);
  /** Also what is still being asked for. */
  const latest = useRef<Choice>(first);
  /** The last one that all was known of. */
  const settled = useRef<Choice>(first);
  const isOpen = useIsOpen();
  const fetchDetail = useInsuranceRequest(fetchInsurancePlanDetail);
  const fetchPlans = useInsuranceRequest(fetchInsurancePlans);

  /** Gives what is offered for the choice, or nothing where that failed or a later choice came first. */
  const choose = async ({ person, ...change }: TermLifeChange, isInBackground = false) => {
    const before = latest.current;
    const choice: Choice = {
      ...before,
      ...change,
      insuranceSpecTermLife: { ...before.insuranceSpecTermLife, ...person },
      detail: change.plan ? undefined : before.detail,
      offered: undefined,
    };
    const isLatest = () => latest.current === choice && isOpen.current;
    latest.current = choice;
    setIsPricing(!isInBackground);
    const isOtherSum =
      choice.insuranceSpecTermLife.maximumCoverage !== before.insuranceSpecTermLife.maximumCoverage;
    setShown(({ plan, detail }) => ({
      ...choice,
      plan: isOtherSum ? undefined : plan,
      detail: choice.detail ?? detail,
    }));

    try {
      if (!choice.detail) {
        const detail = demandContent(await fetchDetail(getDetailRequest(choice)));
        if (!isLatest()) return undefined;
        choice.detail = detail;
        setShown({ ...choice });
      }
      const { insurancePlanList } = await fetchPlans(getPlansRequest(choice.insuranceSpecTermLife));
      if (!isLatest()) return undefined;
      const { planId } = choice.plan;
      choice.offered = { plan: insurancePlanList?.find((plan) => plan.planId === planId) };
      settled.current = choice;
      setShown({ ...choice });
      setIsPricing(false);
      return choice.offered;
    } catch {
      if (!isLatest()) return undefined;
      latest.current = goBackTo(settled.current, choice);
      settled.current = latest.current;
      setShown(latest.current);
      setIsPricing(false);
      tellAtBottom(getText('ins_general_error'));
      return undefined;
    }
  };

  const latestChoose = useLatest(choose);
  useEffect(() => {
    latestChoose.current({});
  }, [latestChoose]);

  return {
    shown,
    isPricing,
    choose,
    /** Of the plan that is chosen, or about to be. */
    getPlanId: () => latest.current.plan.planId,
  };
}

/** The plan and the sum of an earlier choice, for the person of a later one. */
function goBackTo(earlier: Choice, { insuranceSpecTermLife: later }: Choice): Choice {
  const { dateOfBirth, termLifeOccupation } = later;
  const { insuranceSpecTermLife } = earlier;
  const isSamePerson =
    insuranceSpecTermLife.dateOfBirth === dateOfBirth &&
    insuranceSpecTermLife.termLifeOccupation === termLifeOccupation;
  return {
    ...earlier,
    insuranceSpecTermLife: { ...insuranceSpecTermLife, dateOfBirth, termLifeOccupation },
    offered: isSamePerson ? earlier.offered : undefined,
  };
}
