import { StyleSheet } from 'react-native';
import { ZNKHtmlText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TermLifeCard } from './TermLifeCard';

interface TermLifeNoticeInformationProps {
  /** HTML. */
  noticeInformation?: string;
}

export const TermLifeNoticeInformation = ({ noticeInformation }: TermLifeNoticeInformationProps) =>
  noticeInformation ? (
    <TermLifeCard>
      <ZNKHtmlText htmlText={`<p>${noticeInformation}</p>`} htmlStyles={htmlStyles} />
    </TermLifeCard>
  ) : null;

const htmlStyles = StyleSheet.create({
  p: {
    ...appResources.typography.uiSmall,
    lineHeight: 20,
    color: appResources.color.uiDarkNeutral,
  },
});
