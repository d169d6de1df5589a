import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { MailIcon } from '@/kits/common/pictures/MailIcon';
import { PhoneIcon } from '@/kits/common/pictures/PhoneIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { linkingUtils } from '@/shared/links/linkingUtils';
import { TermLifeCard } from './TermLifeCard';

interface TermLifeInsurerContactProps {
  email: string;
  phoneNumber: string;
}

export const TermLifeInsurerContact = ({ email, phoneNumber }: TermLifeInsurerContactProps) => (
  <TermLifeCard title="ins_term_life_new_coverage_plan_contact_title">
    <View style={styles.row}>
      <Contact
        label="ins_term_life_new_coverage_plan_contact_fwd_number_label"
        Icon={PhoneIcon}
        address={phoneNumber}
        onPress={() => linkingUtils.openTelephone(phoneNumber)}
      />
      <Contact
        label="ins_term_life_new_coverage_plan_contact_fwd_email_label"
        Icon={MailIcon}
        address={email}
        onPress={() => linkingUtils.openEmail({ to: email })}
      />
    </View>
  </TermLifeCard>
);

interface ContactProps {
  label: TextKey;
  Icon: ComponentType<PictureProps>;
  address: string;
  onPress: () => void;
}

const Contact = ({ label, Icon, address, onPress }: ContactProps) => (
  <ZNKTouchableWrapper accessibilityRole="link" onPress={onPress}>
    <View style={styles.contact}>
      <ZNKText variant="ui-tiny" style={styles.label}>
        {getText(label)}
      </ZNKText>
      <View style={styles.address}>
        <Icon width={15} height={15} accentColor={color.uiBluePrimary} />
        <ZNKText variant="ui-tiny" style={styles.link}>
          {address}
        </ZNKText>
      </View>
    </View>
  </ZNKTouchableWrapper>
);

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.m },
  contact: { flex: 1, gap: spacing.xxs },
  label: { ...typography.weightBold, color: color.uiDarkNeutral },
  address: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  link: { ...typography.weightBold, flex: 1, color: color.uiBluePrimary },
});
