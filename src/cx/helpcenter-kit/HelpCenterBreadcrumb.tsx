import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { RouteData } from '@/shared/navigation/types';

export interface BreadcrumbItem {
  text: string;
  /** Where the entry leads; the last one leads nowhere. */
  route?: RouteData;
}

interface HelpCenterBreadcrumbProps {
  items: readonly BreadcrumbItem[];
  handlePress: (route: RouteData) => void;
}

/** The path that leads down to the page. */
export function HelpCenterBreadcrumb({ items, handlePress }: HelpCenterBreadcrumbProps) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.path}
    >
      {items.map(({ text, route }, index) => {
        const testID = `cx_helpcenter_breadcrumb_${index}`;
        const isLast = index === items.length - 1;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its place in the path
          <Fragment key={index}>
            {isLast ? (
              <ZNKText variant="ui-small" testID={testID} style={[styles.entry, styles.last]}>
                {text}
              </ZNKText>
            ) : (
              <>
                <ZNKTouchableWrapper
                  accessibilityRole="link"
                  testID={testID}
                  onPress={() => route && handlePress(route)}
                >
                  <View>
                    <ZNKText variant="ui-small" style={[styles.entry, styles.link]}>
                      {text}
                    </ZNKText>
                  </View>
                </ZNKTouchableWrapper>
                <ZNKText variant="ui-small" style={[styles.entry, styles.separator]}>
                  /
                </ZNKText>
              </>
            )}
          </Fragment>
        );
      })}
    </ScrollView>
  );
}

const { typography, color, spacing } = appResources;

const styles = StyleSheet.create({
  path: { paddingHorizontal: spacing.m },
  entry: { lineHeight: 25 },
  link: { ...typography.weightBold, color: color.brandKarvelBlue },
  separator: { marginHorizontal: spacing.xs },
  last: typography.weightMedium,
});
