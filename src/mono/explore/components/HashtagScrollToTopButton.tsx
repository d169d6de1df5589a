import { ChevronUpIcon } from '@/kits/common/pictures/ChevronUpIcon';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { FloatingPill } from './FloatingPill';

const { color, spacing } = appResources;

/** Floats over a list that was scrolled far down. Its owner scrolls the list. */
export const HashtagScrollToTopButton = ({ onPress }: { onPress: () => void }) => (
  <FloatingPill
    smartKey="hashtag_lp_scroll_to_top_button"
    icon={<ChevronUpIcon width={16} height={16} accentColor={color.uiLightPrimary} />}
    backgroundColor={color.uiDarkStain}
    bottom={ZNKUtil.isIphoneX() ? spacing.xl : spacing.m}
    onPress={onPress}
  />
);
