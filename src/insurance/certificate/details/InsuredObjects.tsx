/*
 * Draws the foldable sections for an insured vehicle, a car with its accessories, or a home. All
 * of them go through ObjectSection, which puts a translated title into the header of a Foldable
 * and the content below it. The car reuses the vehicle's section and adds a second one for the
 * accessories, while a motorcycle uses the vehicle's section directly. CertificateDetailsCard
 * chooses among them and passes the matching part of the policy.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Foldable } from '@/insurance/certificate/Foldable';
import type { CarInfo, HomeInfo, VehicleInfo } from '@/insurance/certificate/insuranceDetailInfo';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { CdnImage } from '@/shared/images/CdnImage';
import { LabelledText } from './LabelledText';

/* What a policy insures when it isn't a person. */

const ObjectSection = ({ title, children }: PropsWithChildren<{ title: TextKey }>) => (
  <View style={styles.section}>
    <Foldable header={<ZNKText style={styles.title}>{getText(title)}</ZNKText>}>
      <View style={styles.content}>{children}</View>
    </Foldable>
  </View>
);

interface InsuredVehicleSectionProps {
  title: TextKey;
  /**
   * May be missing. The section then keeps its title, and the year and the name stay blank.
   */
  vehicle?: VehicleInfo;
}

/**
 * The title comes from the caller because cars and motorcycles share this layout: the year in a
 * small text, such as "2021", and the name "Avanza" under it.
 */
export const InsuredVehicleSection = ({ title, vehicle }: InsuredVehicleSectionProps) => (
  <ObjectSection title={title}>
    <ZNKText variant="ui-tiny" style={styles.year}>
      {vehicle?.yearManufacturer}
    </ZNKText>
    <ZNKText variant="ui-small">{vehicle?.name}</ZNKText>
  </ObjectSection>
);

/**
 * The accessories are a section beside the car's and not inside it, so each has a Foldable of its
 * own. It appears whenever carAccessoriesSection is there, even if that holds no list; the value
 * and the caption of the list are then drawn with no rows after them.
 */
export const InsuredCarSection = ({ car }: { car: CarInfo }) => (
  <>
    <InsuredVehicleSection
      title="ins_itinerary_certificate_car_insured"
      vehicle={car.carInfoSection}
    />
    {car.carAccessoriesSection && (
      <ObjectSection title="ins_itinerary_certificate_car_accessories">
        <LabelledText
          label="ins_itinerary_certificate_car_accessories_value"
          text={car.carAccessoriesSection.accessoriesValue}
        />
        <ZNKText variant="ui-tiny" ink="secondary" style={styles.next}>
          {getText('ins_itinerary_certificate_car_accessories_list')}
        </ZNKText>
        {car.carAccessoriesSection.carAccessories?.map((accessory, index) => (
          <View key={flatListKeyExtractor(accessory, index)} style={styles.accessory}>
            <CdnImage
              source={{ uri: accessory.iconUrl }}
              resizeMode="contain"
              style={styles.icon}
            />
            <ZNKText variant="ui-small" style={styles.name}>
              {accessory.accessoryName}
            </ZNKText>
          </View>
        ))}
      </ObjectSection>
    )}
  </>
);

/**
 * The default for home lets a policy without property details still show the section with the
 * caption of the address. The building's type and coverage are left out with their captions when
 * empty, whereas the address always has its caption. The ternaries end in null so that an empty
 * string never becomes a bare child of a View. Each optional pair needs a View for its bottom
 * margin, since LabelledText returns a fragment that can't be styled.
 */
export const InsuredHomeSection = ({ home = {} }: { home?: HomeInfo }) => (
  <ObjectSection title="ins_itinerary_certificate_home_insured">
    {home.buildingUsage ? (
      <View style={styles.pair}>
        <LabelledText
          label="ins_itinerary_certificate_home_building_type"
          text={home.buildingUsage}
        />
      </View>
    ) : null}
    {home.buildingCoverage ? (
      <View style={styles.pair}>
        <LabelledText
          label="ins_itinerary_certificate_home_insured_type"
          text={home.buildingCoverage}
        />
      </View>
    ) : null}
    <LabelledText
      label="ins_itinerary_certificate_home_insured_building_address"
      text={home.cityProvince}
    />
    <ZNKText variant="ui-tiny">{home.address}</ZNKText>
  </ObjectSection>
);

/**
 * Read at the level of the module, below the components. They use the styles only when they
 * render, by which time the module has been evaluated.
 */
const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  section: { borderTopWidth: border.width.thin, borderColor: color.uiLightSecondary },
  title: typography.title3,
  content: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  year: typography.weightMedium,
  next: { marginTop: spacing.s },
  accessory: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, marginTop: spacing.xs },
  icon: { width: 24, height: 24 },
  name: { flex: 1 },
  pair: { marginBottom: spacing.s },
});
