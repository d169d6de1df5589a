import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KZPrimitives } from '@/kits/kz/theme/KZPrimitives';
import { appResources } from '@/kits/znk/theme/appResources';
import { SpeedySkeleton } from './SpeedySkeleton';

interface SpeedyPageProps {
  /** On the blue that continues the header. */
  header: ReactNode;
  /** Below the last plan. */
  room?: number;
  children: ReactNode;
}

export const SpeedyPage = ({ header, room = KZSize.lg, children }: SpeedyPageProps) => (
  <ScrollView style={styles.page} contentContainerStyle={{ paddingBottom: room }}>
    <View style={styles.header}>{header}</View>
    <View style={styles.plans}>{children}</View>
  </ScrollView>
);

/** Stands where the page is still loading. */
export const SpeedyPageSkeleton = () => (
  <SpeedyPage
    header={
      <>
        <SpeedySkeleton height={36} />
        <SpeedySkeleton height={84} />
      </>
    }
  >
    <SpeedySkeleton height={200} />
    <SpeedySkeleton height={200} />
    <SpeedySkeleton height={200} />
  </SpeedyPage>
);

const { KZRadius, KZSize } = KZPrimitives;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
  header: {
    gap: KZSize.md,
    padding: KZSize.lg,
    borderBottomLeftRadius: KZRadius.lg,
    borderBottomRightRadius: KZRadius.lg,
    backgroundColor: appResources.color.brandKarvelBlue,
  },
  plans: { gap: KZSize.lg, padding: KZSize.lg },
});
