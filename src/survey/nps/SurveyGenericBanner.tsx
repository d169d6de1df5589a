import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface SurveyGenericBannerProps {
  title?: string;
  body?: string;
  onPress: () => void;
}

/** Leads on from a survey that is done. */
export const SurveyGenericBanner = ({ title, body, onPress }: SurveyGenericBannerProps) => (
  <ZNKTouchableWrapper onPress={onPress}>
    <View style={styles.card}>
      <View style={styles.circle}>
        <PlusIcon width={16} height={16} accentColor={blue} />
      </View>
      <View style={styles.texts}>
        <ZNKText variant="title-3">{title}</ZNKText>
        <ZNKText variant="ui-small">{body}</ZNKText>
      </View>
      <ChevronRightIcon width={24} height={24} accentColor={blue} />
    </View>
  </ZNKTouchableWrapper>
);

const { color, elevation, spacing } = appResources;
const blue = color.uiBluePrimary;

const styles = StyleSheet.create({
  card: {
    ...elevation.float,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 100,
    padding: spacing.m,
    borderLeftWidth: 4,
    borderLeftColor: blue,
    backgroundColor: color.uiLightStain,
  },
  circle: { padding: 3, borderWidth: 1.5, borderRadius: 12, borderColor: blue },
  texts: { flex: 1 },
});
