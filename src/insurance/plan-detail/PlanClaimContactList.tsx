import { memo } from 'react';
import { FlatList, Linking, StyleSheet, View } from 'react-native';
import type { InsurancePlanContactInfo } from '@/insurance/shared/insurancePlanDetail';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { isUnsafeLink } from '@/platform/isUnsafeLink';
import { openOnce } from '@/platform/taps/openOnce';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { PlanContactItem } from './PlanContactItem';
import { BulletList, DocumentRow, TermsBlock, TermsList, type TermsListProps } from './termsParts';

interface PlanClaimContactListProps extends TermsListProps {
  onOpenClaimLink: (url: string) => void;
  /** Gives what a press on a contact does. */
  onPressContactInfo: (contact: InsurancePlanContactInfo) => () => void;
}

/** How to claim, and who answers questions about it. */
export const PlanClaimContactList = memo(function PlanClaimContactList({
  onOpenClaimLink,
  onPressContactInfo,
  ...list
}: PlanClaimContactListProps) {
  return (
    <TermsList {...list}>
      {({ claimList, claimFormText, claimFormLink, contactInfoList, ...chat }) => (
        <>
          <TermsBlock title="ins_plan_detail_tnc_claim">
            <BulletList lines={claimList} />
          </TermsBlock>
          {claimFormText ? (
            <DocumentRow
              label={claimFormText}
              onPress={claimFormLink ? () => onOpenClaimLink(claimFormLink) : undefined}
            />
          ) : null}
          {chat.claimCtaButtonTitle && chat.claimCtaButtonLink ? (
            <ChatBlock title={chat.claimCtaButtonTitle} link={chat.claimCtaButtonLink} />
          ) : null}
          <TermsBlock title="ins_plan_detail_contact" style={styles.contacts}>
            <FlatList<InsurancePlanContactInfo>
              data={contactInfoList}
              keyExtractor={flatListKeyExtractor}
              renderItem={({ item }) => (
                <PlanContactItem item={item} onPressContactInfo={onPressContactInfo} />
              )}
            />
          </TermsBlock>
        </>
      )}
    </TermsList>
  );
});

const ChatBlock = ({ title, link }: { title: string; link: string }) => (
  <View style={styles.chat}>
    <ZNKText variant="title-3">{title}</ZNKText>
    <ZNKButton
      smartKey="ins_plan_detail_whatsapp_button_claim"
      buttonStyle={appResources.style.buttonPrimary}
      onPress={() => openChat(link)}
    />
  </View>
);

async function openChat(link: string): Promise<void> {
  if (isUnsafeLink(link)) return;
  try {
    await openOnce(link, () => Linking.openURL(link));
  } catch {
    // The phone has no app for it. The contacts below are still there.
  }
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  chat: { gap: spacing.s, padding: spacing.m, backgroundColor: color.uiLightPrimary },
  contacts: { marginVertical: spacing.xs },
});
