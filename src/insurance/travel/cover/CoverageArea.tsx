import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ownColors } from '@/kits/common/press/ownColors';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { GlobeIcon } from '../pictures/GlobeIcon';
import { HomeIcon } from '../pictures/HomeIcon';
import { MonasIcon } from '../pictures/MonasIcon';
import type { SingleTripForm } from '../travelForms';
import type { CoverageAreaName } from '../travelSearch';
import { useFirstChoice } from './useFirstChoice';

const options = [
  {
    value: 'INTERNATIONAL',
    form: 'international',
    smartKey: 'ins_flight_cti_international_trip_button',
  },
  { value: 'DOMESTIC', form: 'domestic', smartKey: 'ins_flight_cti_domestic_trip_button' },
] as const;

interface CoverageAreaProps {
  value?: CoverageAreaName | null;
  onChange?: (area: CoverageAreaName) => void;
  singleTrip: SingleTripForm;
  /** The sub-type in the link that opened the page. */
  linkedSubType?: string;
}

/** A trip abroad, or at home. */
export function CoverageArea({
  value: chosen,
  onChange,
  singleTrip,
  linkedSubType,
}: CoverageAreaProps) {
  const offered = options.filter(({ form }) => singleTrip[form]);
  useFirstChoice(
    offered.map(({ value }) => value),
    linkedSubType,
    onChange,
  );
  const DomesticIcon = UserProviderModule.getCountry() === 'ID' ? MonasIcon : HomeIcon;
  return (
    <View accessibilityRole="radiogroup" style={styles.cards}>
      {offered.map(({ value, form, smartKey }) => (
        <CoverageAreaCard
          key={value}
          smartKey={smartKey}
          title={singleTrip[form]?.title}
          Icon={value === 'DOMESTIC' ? DomesticIcon : GlobeIcon}
          isActive={value === chosen}
          onClick={() => onChange?.(value)}
        />
      ))}
    </View>
  );
}

interface CoverageAreaCardProps {
  smartKey: string;
  title?: string;
  Icon: ComponentType<PictureProps>;
  isActive: boolean;
  onClick: () => void;
}

const CoverageAreaCard = ({ smartKey, title, Icon, isActive, onClick }: CoverageAreaCardProps) => (
  <ZNKTouchableWrapper
    smartKey={smartKey}
    accessibilityLabel={title}
    accessibilityRole="radio"
    accessibilityState={{ checked: isActive }}
    onPress={onClick}
  >
    <View style={[styles.card, isActive && styles.activeCard]}>
      <Icon
        width={28}
        height={28}
        accentColor={isActive ? color.uiBluePrimary : color.uiDarkSecondary}
      />
      <ZNKText variant="ui-tiny" style={styles.title}>
        {title}
      </ZNKText>
    </View>
  </ZNKTouchableWrapper>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: spacing.xs },
  card: {
    ...ownColors,
    flex: 1,
    alignItems: 'center',
    gap: spacing.xxs,
    padding: spacing.s,
    borderWidth: border.width.thick,
    borderRadius: border.radius.default,
    borderColor: color.uiLightSecondary,
    backgroundColor: color.uiLightPrimary,
  },
  activeCard: { borderColor: color.uiBluePrimary, backgroundColor: color.uiBlueLight },
  title: { textAlign: 'center' },
});
