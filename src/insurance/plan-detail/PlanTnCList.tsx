import { memo } from 'react';
import { BulletList, DocumentRow, TermsBlock, TermsList, type TermsListProps } from './termsParts';

interface PlanTnCListProps extends TermsListProps {
  /** For pages whose own title doesn't say it. */
  showTnCTitle?: boolean;
  onOpenTncLink: (url: string) => void;
}

/** The terms of a plan, and the way to all of them. */
export const PlanTnCList = memo(function PlanTnCList({
  showTnCTitle = false,
  onOpenTncLink,
  ...list
}: PlanTnCListProps) {
  return (
    <TermsList {...list}>
      {({ termsDetails, termsReadMoreText, termsReadMoreLink }) => (
        <>
          <TermsBlock title={showTnCTitle ? 'ins_plan_detail_tnc_tnc' : undefined}>
            <BulletList lines={termsDetails} />
          </TermsBlock>
          {termsReadMoreLink ? (
            <DocumentRow
              label={termsReadMoreText}
              hasChevron
              onPress={() => onOpenTncLink(termsReadMoreLink)}
            />
          ) : null}
        </>
      )}
    </TermsList>
  );
});
