import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CoachmarkMessageBubble } from './CoachmarkMessageBubble';
import {
  type CoachmarkArrowProps,
  CoachmarkPosition,
  type RenderCoachmarkArrow,
} from './CoachmarkPosition';
import { CoachmarkTriangleArrow } from './CoachmarkTriangleArrow';

interface CoachmarkTooltipViewProps extends CoachmarkArrowProps {
  message?: string;
  renderArrow?: RenderCoachmarkArrow;
  /** Takes the place of the message. */
  renderContent?: () => ReactNode;
}

const renderTriangle: RenderCoachmarkArrow = (arrow) => <CoachmarkTriangleArrow {...arrow} />;

export function CoachmarkTooltipView({
  x,
  position = CoachmarkPosition.TOP,
  message,
  renderArrow = renderTriangle,
  renderContent,
}: CoachmarkTooltipViewProps) {
  const arrow = renderArrow({ x, position });
  const content = renderContent ? renderContent() : <CoachmarkMessageBubble message={message} />;
  return (
    <View>
      {position === CoachmarkPosition.TOP && arrow}
      {content}
      {position !== CoachmarkPosition.TOP && arrow}
    </View>
  );
}
