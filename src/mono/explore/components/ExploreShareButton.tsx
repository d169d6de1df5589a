import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { toWebLink } from '@/shared/links/productWebSite';
import { shareService } from '@/shared/links/shareService';

interface ExploreShareButtonProps {
  /** Of the page. Until it is there a press does nothing. */
  title?: string;
  message?: string;
  deepLink?: string | null;
  /** Told what is shared, before the phone asks with whom. */
  onShare: (shared: { deeplink: string; message: string }) => void;
}

/** Shares a page of explore as the web page that everybody can open. */
export function ExploreShareButton({
  title,
  message = '',
  deepLink,
  onShare,
}: ExploreShareButtonProps) {
  const share = useOneAtATime(async () => {
    if (!title || !deepLink) return;
    const webLink = toWebLink(deepLink);
    onShare({ deeplink: webLink, message });
    shareService.share(title, `${message}\n${webLink}`);
    await untilOpened();
  });
  const icon = { width: 20, height: 20, accentColor: appResources.color.uiLightPrimary };
  return (
    <PressArea
      accessibilityRole="button"
      accessibilityLabel={getText('general_button_share')}
      pressedOpacity={0.5}
      onPress={share}
      style={{ padding: appResources.spacing.s }}
    >
      {isAndroid() ? <ShareIcon {...icon} /> : <LineIcon {...icon} path={arrowOutOfBox} />}
    </PressArea>
  );
}

const arrowOutOfBox = 'M12 15V3M7.5 7L12 2.5 16.5 7M8 10.5H5V21h14V10.5h-3';
