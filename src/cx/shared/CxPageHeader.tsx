import { type ComponentType, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { MinimizedCallContext } from '@/cx/call/MinimizedCallContext';
import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import { InboxIcon } from '@/kits/common/pictures/InboxIcon';
import { MoreHorizontalIcon } from '@/kits/common/pictures/MoreHorizontalIcon';
import { MoreVerticalIcon } from '@/kits/common/pictures/MoreVerticalIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { KZPrimitives, useKZTheme } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { openContextualMenu } from '@/shared/contextualMenu/contextualMenuActions';
import { useNextTurn } from '@/shared/contextualMenu/useNextTurn';
import { HeaderBackButton } from '@/shared/navigation/headers/HeaderBackButton';
import type { CompatNavigation } from '@/shared/navigation/types';
import { DEEPLINK_CONTACTUS_PATH, PAGE_NAME } from './cxConstants';
import { handleShareArticleDetail, openMyInbox } from './pageActions';

interface HeaderPartProps {
  /** Of the page that the header belongs to. */
  navigation: CompatNavigation;
}

type PageKind = 'article' | 'contactUs' | 'other';

function getPageKind({ getParam }: CompatNavigation): PageKind {
  const pageName = getParam<string>('pageName', '');
  const deepLinkURL = getParam<string>('deepLinkURL', '').toLowerCase();
  if (!pageName || !deepLinkURL) return 'other';
  if (pageName === PAGE_NAME.ARTICLE_DETAIL) return 'article';
  return deepLinkURL.includes(DEEPLINK_CONTACTUS_PATH) ? 'contactUs' : 'other';
}

/** Runs what leaves a page. On a contact-us page the customer must first agree to end a call. */
function useLeaving(navigation: CompatNavigation): (leave: () => void) => void {
  const { handlePressMiddleware } = useMinimizedCallUtil({});
  return getPageKind(navigation) === 'contactUs' ? handlePressMiddleware : (leave) => leave();
}

export function PageBackButton({ navigation }: HeaderPartProps) {
  const leaveBy = useLeaving(navigation);
  const goBack = () => navigation.getParam('backHandler', () => navigation.goBack())();
  return <HeaderBackButton onPress={() => leaveBy(goBack)} />;
}

interface SlotProps extends HeaderPartProps {
  smartKey?: string;
}

function InboxButton({ navigation, smartKey }: SlotProps) {
  const leaveBy = useLeaving(navigation);
  const openInbox = useOpeningPress(() => openMyInbox(navigation));
  const { KZComponents } = useKZTheme();
  return (
    <ZNKTouchableWrapper
      smartKey={smartKey}
      testID="button-my-inbox"
      accessibilityLabel={getText('cx_header_inbox_accessibility_label')}
      onPress={() => leaveBy(openInbox)}
    >
      <View style={[styles.touchArea, isAndroid() && styles.inboxOnAndroid]}>
        <InboxIcon
          width={KZPrimitives.KZSize.xl}
          height={KZPrimitives.KZSize.xl}
          accentColor={KZComponents.KZStyleIconInkPrimaryInvert}
        />
      </View>
    </ZNKTouchableWrapper>
  );
}

interface IconButtonProps {
  Icon: ComponentType<PictureProps>;
  labelKey: TextKey;
  smartKey?: string;
  onPress: () => void;
}

/** Does nothing during a call. */
function IconButton({ Icon, labelKey, smartKey, onPress }: IconButtonProps) {
  const { state } = useContext(MinimizedCallContext);
  return (
    <ZNKTouchableWrapper
      smartKey={smartKey}
      accessibilityLabel={getText(labelKey)}
      disabled={state.ongoingCall}
      onPress={onPress}
    >
      <View style={styles.touchArea}>
        <Icon accentColor={white} fillColor={white} />
      </View>
    </ZNKTouchableWrapper>
  );
}

function ShareButton({ navigation, smartKey }: SlotProps) {
  return (
    <IconButton
      Icon={ShareIcon}
      labelKey="general_button_share"
      smartKey={smartKey}
      onPress={useOpeningPress(() => handleShareArticleDetail(navigation))}
    />
  );
}

function MenuButton({ navigation, smartKey }: SlotProps) {
  const onNextTurn = useNextTurn();
  const openMenu = () => onNextTurn(() => openContextualMenu(navigation));
  return (
    <IconButton
      Icon={isAndroid() ? MoreVerticalIcon : MoreHorizontalIcon}
      labelKey="general_header_menu_accessibility_label"
      smartKey={smartKey}
      onPress={() => navigation.getParam('contextualMenuHandler', openMenu)()}
    />
  );
}

const actions: Record<PageKind, ComponentType<SlotProps>> = {
  article: ShareButton,
  contactUs: InboxButton,
  other: MenuButton,
};

/** The one action at the right of the header; a header slot gives it its smart key. */
export function PageAction(props: SlotProps) {
  const Action = actions[getPageKind(props.navigation)];
  return <Action {...props} />;
}

const white = appResources.color.uiLightPrimary;
const styles = StyleSheet.create({
  touchArea: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  inboxOnAndroid: { marginRight: appResources.spacing.xxs },
});
