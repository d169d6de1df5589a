import type { ComponentType } from 'react';
import { defaultNavigate } from '@/platform/TrackedAnchor';
import type { WidgetProps } from '../WidgetProps';
import { Title, type WidgetFrameProps } from './Title';

const resolve = async () => {};

/** What the frame takes besides the section's fields. */
type FrameOptions = Pick<
  WidgetFrameProps,
  'noTitle' | 'noTailButton' | 'sectionTitleStyle' | 'widgetWrapperStyle' | 'widgetContentStyle'
>;

/** Puts the frame of web pages around a widget, and gives it the events that nobody else handles. */
export function withWidget<Props extends WidgetProps>(Component: ComponentType<Props>) {
  function Widget(props: Props & FrameOptions) {
    const events = {
      onContentSeen: props.onContentSeen ?? resolve,
      onContentClick: props.onContentClick ?? resolve,
      onLoadSubSection: props.onLoadSubSection ?? resolve,
      onNavigate: props.onNavigate ?? defaultNavigate,
    };
    return (
      <Title
        iconTitle={props.iconTitle}
        imageTitle={props.imageTitle}
        title={props.title}
        titleContext={props.titleContext}
        subtitle={props.subtitle}
        countdown={props.countdown}
        link={props.link}
        linkLabel={props.linkLabel}
        style={props.style}
        tailButton={props.tailButton}
        noTitle={props.noTitle}
        noTailButton={props.noTailButton}
        sectionTitleStyle={props.sectionTitleStyle}
        widgetWrapperStyle={props.widgetWrapperStyle}
        widgetContentStyle={props.widgetContentStyle}
        {...events}
      >
        <Component {...props} {...events} />
      </Title>
    );
  }
  Widget.displayName = `withWidget(${Component.displayName || Component.name || 'Component'})`;
  return Widget;
}
