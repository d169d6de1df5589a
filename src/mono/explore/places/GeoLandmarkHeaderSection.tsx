import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { PlaceIcon } from '@/kits/common/pictures/PlaceIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getOpeningState } from '@/shared/dates/openingHours';
import type { OpeningPeriod } from '../exploreItems';
import { GeoHashtagChips } from './GeoHashtagChips';
import { GeoHeaderCard } from './GeoHeaderCard';
import type { PlaceHeaderProps } from './GeoLandingPage';
import { GeoProductButtons } from './GeoProductButtons';

/** What the page of a landmark begins with. */
export function GeoLandmarkHeaderSection(props: PlaceHeaderProps) {
  const { attributes = {} } = props.headerData;
  const { address, openingHours = [] } = attributes;
  return (
    <GeoHeaderCard {...props} geoType="landmark">
      {address && (
        <InfoLine icon={<PlaceIcon {...icon} />}>
          <ZNKText variant="ui-small" ink="white" style={styles.text}>
            {address}
          </ZNKText>
        </InfoLine>
      )}
      {openingHours.length > 0 && (
        <InfoLine icon={<ClockIcon {...icon} />}>
          <OpeningHours openingHours={openingHours} />
        </InfoLine>
      )}
      <GeoProductButtons productData={attributes} />
      <GeoHashtagChips allQueryParams={props.allQueryParams} />
    </GeoHeaderCard>
  );
}

const InfoLine = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View style={styles.line}>
    {/* A drawing by itself would give way to a long text. */}
    <View>{icon}</View>
    {children}
  </View>
);

function OpeningHours({ openingHours }: { openingHours: OpeningPeriod[] }) {
  const { isOpen, hours } = getOpeningState(openingHours);
  return (
    <ZNKText variant="ui-small" style={styles.text}>
      <ZNKText
        variant="ui-small"
        smartKey={
          isOpen ? 'explore_feed_geo_landmark_open_label' : 'explore_feed_geo_landmark_closed_label'
        }
        style={isOpen ? styles.open : styles.closed}
      />
      {hours && (
        <ZNKText variant="ui-small" style={styles.hours}>
          {` • ${hours} `}
        </ZNKText>
      )}
    </ZNKText>
  );
}

const { color, spacing } = appResources;
const icon = { width: 16, height: 16, accentColor: color.uiLightPrimary };
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: spacing.s,
    paddingHorizontal: spacing.m,
  },
  text: { flexShrink: 1, marginLeft: spacing.xs },
  open: { color: color.uiGreenPrimary },
  closed: { color: color.uiRedPrimary },
  hours: { color: color.uiLightSecondary },
});
