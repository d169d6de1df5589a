import { openDocInAppBrowser } from '@/insurance/shared/inAppBrowser';
import { ZNKCheckbox, ZNKText } from '@/kits/znk';
import { AdditionalTnCInfoModal } from './AdditionalTnCInfoModal';
import { ConsentCard, InfoLink } from './ConsentCard';
import { consentBox } from './consentBox';
import type { AdditionalTerms } from './consentDisplay';

interface AdditionalTnCCardProps extends AdditionalTerms {
  checked: boolean;
  error: boolean;
  onChange: (checked: boolean, error: boolean) => void;
}

/** Terms beside those of the insurance itself. */
export const AdditionalTnCCard = ({
  cardTitle,
  cardDescription,
  detailInfo = {},
  required = false,
  checked,
  error,
  onChange,
}: AdditionalTnCCardProps) => (
  <ConsentCard isError={error}>
    <ZNKCheckbox
      {...consentBox}
      label={cardTitle}
      value={checked}
      onChange={(isTicked) => onChange(isTicked, required && !isTicked)}
    />
    {cardDescription ? (
      <ZNKText variant="ui-small" ink="secondary">
        {cardDescription}
      </ZNKText>
    ) : null}
    {detailInfo.infoType === 'LINK' && (
      <InfoLink
        label={detailInfo.infoTitle}
        onPress={() => openDocInAppBrowser(detailInfo.linkUrl)}
      />
    )}
    {detailInfo.infoType === 'MODAL' && (
      <AdditionalTnCInfoModal
        label={detailInfo.infoTitle}
        title={detailInfo.modalTitle}
        listItem={detailInfo.modalContent}
      />
    )}
  </ConsentCard>
);
