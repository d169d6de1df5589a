import { StyleSheet } from 'react-native';
import { R, ZNKHtmlText } from '@/kits/znk';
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
  p: { ...R.typography.uiSmall, lineHeight: 20, color: R.color.uiDarkNeutral },
});
