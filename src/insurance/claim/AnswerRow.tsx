import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface AnswerRowProps {
  title?: string;
  answer?: string;
}

/** A question of a claim, and below it what the customer answered. */
export const AnswerRow = ({ title, answer }: AnswerRowProps) => (
  <View style={styles.row}>
    <ZNKText variant="ui-small">{title}</ZNKText>
    <ZNKText variant="ui-small" ink="secondary">
      {answer}
    </ZNKText>
  </View>
);

const styles = StyleSheet.create({ row: { gap: appResources.spacing.xxs } });
