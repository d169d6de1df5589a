import { StyleSheet, View } from 'react-native';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface ButtonPillProps {
  text: string;
  /** Chooses the picture before the text. */
  type?: 'recent' | 'suggestion';
  onClick: (text: string) => void;
}

export const ButtonPill = ({ text, type, onClick }: ButtonPillProps) => (
  <ZNKTouchableWrapper onPress={() => onClick(text)}>
    <View style={styles.pill}>
      {type && pictures[type]}
      <ZNKText variant="ui-small" numberOfLines={1} style={styles.text}>
        {text}
      </ZNKText>
    </View>
  </ZNKTouchableWrapper>
);

const { color, spacing, typography } = appResources;
const look = { width: 16, height: 16, accentColor: color.brandKarvelBlue };
const pictures = { recent: <ClockIcon {...look} />, suggestion: <SearchIcon {...look} /> };

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    maxWidth: '100%',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: 20,
    backgroundColor: color.uiLightStain,
  },
  text: { ...typography.weightBold, flexShrink: 1 },
});
