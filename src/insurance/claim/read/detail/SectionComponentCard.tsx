import { StyleSheet, View } from 'react-native';
import { AnswerRow } from '@/insurance/claim/AnswerRow';
import { PictureRow } from '@/insurance/claim/PictureRow';
import { ReadMore } from '@/insurance/claim/ReadMore';
import type {
  ClaimDetailField,
  ClaimDetailSectionComponent,
} from '@/insurance/claim/read/claimRecords';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';

interface SectionComponentCardProps {
  sectionComponent: ClaimDetailSectionComponent;
}

/** Some of what the customer told about a claim. */
export function SectionComponentCard({ sectionComponent }: SectionComponentCardProps) {
  const { icon, title, subTitle, lessField = [], moreField = [] } = sectionComponent;
  return (
    <ZNKCardView>
      <View style={styles.header}>
        {icon ? <CdnImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} /> : null}
        <View style={styles.titles}>
          <ZNKText variant="title-3" numberOfLines={1}>
            {title}
          </ZNKText>
          {subTitle ? (
            <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1}>
              {subTitle}
            </ZNKText>
          ) : null}
        </View>
      </View>
      <View style={styles.answers}>
        {lessField.map(drawAnswer)}
        <ReadMore>{moreField.length > 0 && moreField.map(drawAnswer)}</ReadMore>
      </View>
    </ZNKCardView>
  );
}

function drawAnswer({ type, question, answer = [] }: ClaimDetailField, index: number) {
  if (type === 'TEXT') return <AnswerRow key={index} title={question} answer={answer.join(', ')} />;
  if (type === 'IMAGE') return <PictureRow key={index} title={question} pictures={answer} />;
  return null;
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 56,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    borderBottomWidth: border.width.thick,
    borderColor: color.uiLightNeutral,
  },
  icon: { width: 24, height: 24 },
  titles: { flex: 1 },
  answers: { gap: spacing.s, padding: spacing.m },
});
