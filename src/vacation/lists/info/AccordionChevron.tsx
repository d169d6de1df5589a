import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { TurningChevron } from '@/kits/znk/controls/TurningChevron';
import { appResources } from '@/kits/znk/theme/appResources';

const { animation, color: colors } = appResources;

interface AccordionChevronProps {
  rotateUpWhen: boolean;
  color?: string;
  size?: number;
}

/** Points down at what is closed, and turns up when it opens. */
export function AccordionChevron({
  rotateUpWhen,
  color = colors.uiBluePrimary,
  size = 20,
}: AccordionChevronProps) {
  const turn = useAnimatedTowards(rotateUpWhen ? 1 : 0, { duration: animation.timing.normal });
  return <TurningChevron turn={turn} width={size} height={size} accentColor={color} />;
}
