import { createContext, memo, use } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import {
  AdditionalBenefitCheckboxItem,
  type AdditionalBenefitItemProps,
} from './AdditionalBenefitCheckboxItem';
import { AdditionalBenefitOptionsItem } from './AdditionalBenefitOptionsItem';
import {
  ADDITIONAL_BENEFIT_TYPES,
  type AdditionalBenefitOption,
  type AdditionalBenefitSelection,
} from './additionalBenefit';

interface BenefitsProps extends Pick<AdditionalBenefitItemProps, 'onSelect' | 'onUnselect'> {
  benefits: AdditionalBenefitOption[];
}

interface BenefitListProps extends BenefitsProps {
  selectedItems: AdditionalBenefitSelection[];
}

/** The rows read it by themselves, so that a choice leaves the list around them alone, however long it is. */
const SelectedItems = createContext<AdditionalBenefitSelection[]>([]);

export const BenefitList = ({ selectedItems, ...benefits }: BenefitListProps) => (
  <SelectedItems value={selectedItems}>
    <Benefits {...benefits} />
  </SelectedItems>
);

const Benefits = memo(function Benefits({ benefits, ...handlers }: BenefitsProps) {
  return (
    <FlatList
      data={benefits}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => <BenefitRow item={item} {...handlers} />}
    />
  );
});

function BenefitRow(props: Omit<AdditionalBenefitItemProps, 'isSelected'>) {
  const { groupId, type } = props.item;
  const selection = use(SelectedItems).find(({ benefitGroupId }) => benefitGroupId === groupId);
  const isSelected = Boolean(selection);
  return type === ADDITIONAL_BENEFIT_TYPES.OPTIONS ? (
    <AdditionalBenefitOptionsItem {...props} isSelected={isSelected} itemSelectedData={selection} />
  ) : (
    <AdditionalBenefitCheckboxItem {...props} isSelected={isSelected} />
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: appResources.spacing.s } });
