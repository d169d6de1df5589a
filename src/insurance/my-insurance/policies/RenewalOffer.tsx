import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { ZNKCellItem } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';
import type { MyPolicyEntry } from './fetchMyPolicy';

type RenewalOfferProps = NonNullable<MyPolicyEntry['insuranceRenewalSection']>;

/** Says that a policy can be renewed. */
export function RenewalOffer({ title, iconUrl, descriptions }: RenewalOfferProps) {
  const Icon = useCallback(
    () => <CdnImage source={{ uri: iconUrl }} resizeMode="contain" style={styles.icon} />,
    [iconUrl],
  );
  return (
    <ZNKCellItem
      Icon={Icon}
      cellText={title}
      description={descriptions?.[0]}
      style={appResources.typography.uiSmall}
    />
  );
}

const styles = StyleSheet.create({ icon: { width: 24, height: 24 } });
