import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { isWeb } from '@/platform/operatingSystem';
import type { WidgetProps } from '../WidgetProps';
import { WidgetImage } from '../widgets/WidgetImage';
import { SectionTitle, type SectionTitleProps } from './SectionTitle';
import { TailButton } from './TailButton';

export interface WidgetFrameProps
  extends SectionTitleProps,
    Pick<WidgetProps, 'imageTitle' | 'tailButton' | 'onLoadSubSection' | 'onNavigate'> {
  noTitle?: boolean;
  noTailButton?: boolean;
  widgetWrapperStyle?: StyleProp<ViewStyle>;
  widgetContentStyle?: StyleProp<ViewStyle>;
}

/** The frame of every section on a web page: the picture behind it, its heading and the button below its content. */
export function Title({
  imageTitle,
  tailButton,
  noTitle = false,
  noTailButton = false,
  widgetWrapperStyle,
  widgetContentStyle,
  onLoadSubSection,
  onNavigate,
  children,
  ...heading
}: PropsWithChildren<WidgetFrameProps>) {
  const background = heading.style?.properties?.backgroundImage;
  return (
    <View nativeID="fvd-widget">
      {background ? (
        <View style={[styles.background, isWeb() && windowWide]}>
          <WidgetImage src={background} objectFit="cover" />
        </View>
      ) : null}
      <View style={[styles.frame, widgetWrapperStyle]}>
        <WidgetImage src={imageTitle} width="100%" height={500} objectFit="cover" />
        {!noTitle && (heading.title || heading.subtitle) ? <SectionTitle {...heading} /> : null}
        <View style={[styles.content, widgetContentStyle]}>{children}</View>
        {!noTailButton && tailButton?.link && tailButton.text ? (
          <TailButton
            text={tailButton.text}
            url={tailButton.link}
            style={tailButton.style}
            additionalStyle={styles.tailButton}
            onClick={onLoadSubSection}
            onNavigate={onNavigate}
          />
        ) : null}
      </View>
    </View>
  );
}

/** Reaches from one edge of the window to the other, however narrow the page is. */
const windowWide = {
  left: '50%',
  width: '100vw',
  transform: 'translateX(-50%)',
} as unknown as ViewStyle;

const { spacing } = appResources;

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, left: 0, zIndex: -1, width: '100%', height: '100%' },
  frame: { marginVertical: spacing.l },
  content: { marginTop: spacing.m },
  tailButton: { alignItems: 'center', marginTop: spacing.m, paddingHorizontal: spacing.xxl },
});
