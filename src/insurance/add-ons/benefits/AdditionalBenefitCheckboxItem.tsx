import { memo } from 'react';
import { ZNKText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { type AdditionalBenefitOption, isFree } from './additionalBenefit';
import { BenefitCard } from './BenefitCard';

type Id = AdditionalBenefitOption['groupId'];

export interface AdditionalBenefitItemProps {
  item: AdditionalBenefitOption;
  isSelected: boolean;
  onSelect: (groupId: Id, benefitId: Id, item: AdditionalBenefitOption) => void;
  onUnselect: (groupId: Id) => void;
}

/** A benefit that is chosen or not. */
export const AdditionalBenefitCheckboxItem = memo(function AdditionalBenefitCheckboxItem({
  item,
  isSelected,
  onSelect,
  onUnselect,
}: AdditionalBenefitItemProps) {
  const { groupId, subtitle, optionData } = item;
  return (
    <BenefitCard
      item={item}
      subtitle={
        isFree(optionData?.price)
          ? `<p>${getText('ins_additional_benefit_price_free')}</p>`
          : subtitle
      }
      smartKey="ins_additional_benefit_item"
      isSelected={isSelected}
      onChange={() => (isSelected ? onUnselect(groupId) : onSelect(groupId, optionData?.id, item))}
    >
      <ZNKText variant="ui-tiny" ink="secondary">
        {optionData?.description}
      </ZNKText>
    </BenefitCard>
  );
});
