import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OccupationOption } from '@/insurance/life-health/termLife/termLifeForm';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { TermLifeCard } from './TermLifeCard';
import { TermLifeOccupationDetailList } from './TermLifeOccupationDetailList';
import { TermLifeOccupationOption } from './TermLifeOccupationOption';

interface TermLifeOccupationSectionProps {
  data?: OccupationOption[];
  value?: OccupationOption['value'];
  onChange: (value: OccupationOption['value']) => void;
}

export function TermLifeOccupationSection({
  data = [],
  value,
  onChange,
}: TermLifeOccupationSectionProps) {
  const [areDetailsOpen, setAreDetailsOpen] = useState(false);
  if (data.length === 0) return null;
  return (
    <TermLifeCard>
      <View>
        <ZNKText variant="title-3">
          {getText('ins_term_life_new_coverage_select_occupation_title')}
        </ZNKText>
        <ZNKText variant="ui-small">
          {getText('ins_term_life_new_coverage_select_occupation_subtitle')}
        </ZNKText>
      </View>
      <View accessibilityRole="radiogroup" style={styles.options}>
        {data.map((option, index) => (
          <TermLifeOccupationOption
            {...option}
            // biome-ignore lint/suspicious/noArrayIndexKey: an option is its place.
            key={index}
            selected={value !== undefined && option.value === value}
            onSelect={onChange}
            style={styles.option}
          />
        ))}
      </View>
      <ZNKButton
        variant={ZNKButton.VARIANT.TEXT}
        smartKey="general_button_read_more"
        onPress={() => setAreDetailsOpen(true)}
      />
      <ModalWithHeader
        isVisible={areDetailsOpen}
        title={getText('ins_term_life_new_occupation_modal_title')}
        themeColor={appResources.color.brandKarvelBlue}
        onCloseButtonPress={() => setAreDetailsOpen(false)}
      >
        <TermLifeOccupationDetailList data={data} />
      </ModalWithHeader>
    </TermLifeCard>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  option: { width: '49%' },
});
