import type { ComponentProps } from 'react';
import { SumInsuredSlider } from '@/insurance/life-health/sum-insured/SumInsuredSlider';
import { getText } from '@/localisation/i18nFacade';

type TermLifeSumSliderProps = Pick<
  ComponentProps<typeof SumInsuredSlider>,
  'groups' | 'chosenKey' | 'amount' | 'onRelease'
>;

/** From 100 million to a billion. */
export const TermLifeSumSlider = (props: TermLifeSumSliderProps) => (
  <SumInsuredSlider
    {...props}
    title="ins_life_tsi_title"
    stopCount={10}
    labels={[getText('ins_life_tsi1'), getText('ins_life_tsi2')]}
  />
);
