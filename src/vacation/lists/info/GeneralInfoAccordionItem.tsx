import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { FoldingSection } from '@/kits/znk/overlays/FoldingSection';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { ReadMoreHtmlText } from '@/vacation/shared/ReadMoreHtmlText';
import { AccordionChevron } from './AccordionChevron';

interface GeneralInfoAccordionItemProps {
  image?: string;
  title: string;
  /** May hold markup. */
  description: string;
  /** Where it can be booked. */
  deepLink?: string;
  onDidMount?: () => void;
  onAccordionExpand?: () => void;
  onDescriptionCollapseStateChanged?: (isCollapsed: boolean) => void;
  onLinkPress?: (link: string) => void;
  onBookButtonPress?: () => void;
}

/** A card that a press on its title opens and closes. */
export function GeneralInfoAccordionItem({
  image,
  title,
  description,
  deepLink,
  onDidMount,
  onAccordionExpand,
  onDescriptionCollapseStateChanged,
  onLinkPress,
  onBookButtonPress,
}: GeneralInfoAccordionItemProps) {
  const [isOpen, setIsOpen] = useState(false);
  const begin = useEffectEvent(() => onDidMount?.());
  useEffect(() => begin(), []);

  const toggle = () => {
    setIsOpen(!isOpen);
    if (!isOpen) onAccordionExpand?.();
  };
  const book = useOpeningPress(() => {
    onBookButtonPress?.();
    deepLinkOpener.openURL(deepLink);
  });
  return (
    <ZNKCardView>
      <ZNKTouchableWrapper accessibilityState={{ expanded: isOpen }} onPress={toggle}>
        <View style={styles.header}>
          <ImageWithFallback source={{ uri: image }} resizeMode="contain" style={styles.icon} />
          <View style={styles.titles}>
            <ZNKText variant="title-2" style={styles.title}>
              {title}
            </ZNKText>
            {deepLink ? (
              <View style={styles.capsule}>
                <ZNKText variant="caption-tiny" ink="white">
                  {getText('vacation_destination_details_getting_around_icon_text')}
                </ZNKText>
              </View>
            ) : null}
          </View>
          <AccordionChevron size={24} rotateUpWhen={isOpen} />
        </View>
      </ZNKTouchableWrapper>
      <FoldingSection collapsed={!isOpen}>
        <ReadMoreHtmlText
          style={styles.description}
          onCollapseStateChanged={onDescriptionCollapseStateChanged}
          onLinkPress={onLinkPress}
        >
          {description}
        </ReadMoreHtmlText>
        {deepLink ? (
          <View style={styles.footer}>
            <ZNKButton
              text={getText('vacation_destination_details_getting_around_button_text')}
              onPress={book}
            />
          </View>
        ) : null}
      </FoldingSection>
    </ZNKCardView>
  );
}

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  icon: { width: 24, height: 24 },
  /** The capsule goes under a title that leaves it no room. */
  titles: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.xs,
  },
  title: { flexShrink: 1 },
  capsule: {
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderRadius: border.radius.rounded,
    backgroundColor: color.uiBluePrimary,
  },
  description: { ...typography.uiBaseline, lineHeight: 24, color: color.uiDarkSecondary },
  footer: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
