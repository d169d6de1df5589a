/*
 * Shows a text in a coloured pill with a copy icon, and a press anywhere on it hands the text and
 * the callback to copyToClipboard.
 */
import { StyleSheet, View } from 'react-native';
import { CopyIcon } from '@/kits/common/pictures/CopyIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { copyToClipboard } from '@/platform/clipboard';

interface CopyPillProps {
  text?: string;
  /**
   * The pill doesn't call it itself but passes it on with the text, so copyToClipboard decides
   * when it runs.
   */
  onCopied?: () => void;
}

/** A number that a press copies. */
export function CopyPill({ text, onCopied }: CopyPillProps) {
  // A missing or empty text draws no pill at all, which lets DetailsCard pass a policy number
  // without checking it first.
  if (!text) return null;
  return (
    <ZNKTouchableWrapper onPress={() => copyToClipboard(text, onCopied)}>
      <View style={styles.pill}>
        <ZNKText variant="caption-tiny" style={styles.text}>
          {text}
        </ZNKText>
        <View style={styles.icon}>
          <CopyIcon width={20} height={20} accentColor={color.uiBlueDark} />
        </View>
      </View>
    </ZNKTouchableWrapper>
  );
}

const { border, color, spacing, typography } = appResources;

/**
 * Text and pill may shrink but the icon may not, so a long number gives way before the icon does.
 */
const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: border.radius.default,
    backgroundColor: color.uiBlueLight,
  },
  icon: { flexShrink: 0 },
  text: { ...typography.weightBold, flexShrink: 1, color: color.uiBlueDark },
});
