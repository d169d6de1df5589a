import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ArticleListLoading } from '@/cx/helpcenter-kit/ArticleListLoading';
import { appResources } from '@/kits/znk/theme/appResources';

interface LateRoomProps {
  /** What comes in time needs no room. */
  isLate?: boolean;
  /** Without one it is as high as what stands in it. */
  height?: number;
  isLoading: boolean;
}

/** Keeps a room for what comes late, so that nothing below it moves. What is taller scrolls within it. */
export function LateRoom({
  isLate,
  height,
  isLoading,
  children,
}: PropsWithChildren<LateRoomProps>) {
  if (!isLate) return children;
  return (
    <ScrollView nestedScrollEnabled style={{ flexGrow: 0, height }}>
      {isLoading ? (
        <View style={styles.loading}>
          <ArticleListLoading height={height} />
        </View>
      ) : (
        children
      )}
    </ScrollView>
  );
}

/** The placeholder otherwise lies half under what stands above it. */
const styles = StyleSheet.create({ loading: { paddingTop: appResources.spacing.m } });
