import { StyleSheet, View } from 'react-native';
import { HtmlListItem } from '@/insurance/shared/HtmlListItem';
import type { SpeedyPlanDetail } from '@/insurance/shared/speedyAnswers';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** HTML texts, numbered from 1. */
const NumberedList = ({ lines = [] }: { lines?: string[] }) =>
  lines.map((line, index) => <HtmlListItem key={line} number={`${index + 1}.`} label={line} />);

export const HowToClaimList = ({
  claimClauses,
  claimDocumentTitle,
  claimDocumentIcon,
  claimDocumentItems,
}: NonNullable<SpeedyPlanDetail['claimInfo']>) => (
  <View>
    <NumberedList lines={claimClauses} />
    {claimDocumentTitle ? (
      <View style={styles.documents}>
        <View style={styles.row}>
          {claimDocumentIcon ? (
            <ZNKImage
              source={{ uri: claimDocumentIcon }}
              resizeMode="contain"
              style={styles.documentIcon}
            />
          ) : null}
          <ZNKText style={styles.documentTitle}>{claimDocumentTitle}</ZNKText>
        </View>
        {claimDocumentItems?.map((line) => (
          <HtmlListItem key={line} label={line} />
        ))}
      </View>
    ) : null}
  </View>
);

export const TncList = ({ tnc }: NonNullable<SpeedyPlanDetail['tncInfo']>) => (
  <View>
    <NumberedList lines={tnc} />
  </View>
);

export const HelpCenterList = ({ contactList }: NonNullable<SpeedyPlanDetail['helpInfo']>) => (
  <View>
    {contactList?.map(({ contactIcon, contactTitle, contactSubtitle }) => (
      <View key={`${contactTitle}${contactSubtitle}`} style={[styles.row, styles.contact]}>
        <ZNKImage source={{ uri: contactIcon }} resizeMode="contain" style={styles.contactIcon} />
        <ZNKText variant="ui-small" style={styles.shrinking}>
          {contactTitle}{' '}
          <ZNKText variant="ui-small" ink="secondary">
            {contactSubtitle}
          </ZNKText>
        </ZNKText>
      </View>
    ))}
  </View>
);

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  shrinking: { flexShrink: 1 },
  documents: {
    marginTop: spacing.s,
    padding: spacing.s,
    borderRadius: border.radius.default,
    backgroundColor: color.uiYellowLight,
  },
  documentIcon: { width: 18, height: 18 },
  documentTitle: { ...typography.uiSmall, ...typography.weightMedium, flexShrink: 1 },
  contact: { marginTop: spacing.xs },
  contactIcon: { width: 20, height: 20 },
});
