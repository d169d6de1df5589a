import { StyleSheet, View } from 'react-native';
import type { TelemarketingContactDetail } from '@/insurance/telemarketing/telemarketingLead';
import { EditIcon } from '@/kits/common/pictures/EditIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface TelemarketingContactCardProps extends TelemarketingContactDetail {
  onEdit: () => void;
}

/** The details that are known. */
export const TelemarketingContactCard = ({
  name,
  email,
  phone,
  onEdit,
}: TelemarketingContactCardProps) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <ZNKText variant="title-3" style={styles.name}>
        {name}
      </ZNKText>
      <ZNKTouchableWrapper
        accessibilityLabel={getText('ins_auto_form_accessories_edit_label')}
        hitSlop={appResources.spacing.s}
        onPress={onEdit}
      >
        <View>
          <EditIcon width={16} height={16} accentColor={color.uiBluePrimary} />
        </View>
      </ZNKTouchableWrapper>
    </View>
    <ZNKText variant="ui-small">{email}</ZNKText>
    <ZNKText variant="ui-small">{`${phone?.countryCode}${phone?.phoneNumber}`}</ZNKText>
  </View>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  card: {
    gap: spacing.xxs,
    padding: spacing.m,
    borderWidth: border.width.thick,
    borderColor: color.uiLightSecondary,
    borderRadius: border.radius.default,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexShrink: 1, marginRight: spacing.m },
});
