import { StyleSheet, View } from 'react-native';
import { KZText } from '@/kits/kz';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';
import { getText, type TextKey } from '@/localisation/i18nFacade';

/** Where its customer is on the way to the insurance: at the first of two steps. */
export function SpeedyBreadcrumb() {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Step number={1} title="ins_speedy_breadcrumb_select_protection" isCurrent />
      <View style={styles.line} />
      <Step number={2} title="ins_speedy_breadcrumb_select_payment" />
    </View>
  );
}

interface StepProps {
  number: number;
  title: TextKey;
  isCurrent?: boolean;
}

function Step({ number, title, isCurrent = false }: StepProps) {
  const styles = useStyles();
  return (
    <View style={styles.step}>
      <View style={[styles.circle, isCurrent && styles.filled]}>
        <KZText ink={isCurrent ? 'KZStyleTextInkAction' : 'KZStyleTextInkPrimaryInvert'}>
          {number}
        </KZText>
      </View>
      <KZText ink="KZStyleTextInkPrimaryInvert" style={styles.title}>
        {getText(title)}
      </KZText>
    </View>
  );
}

const useStyles = createThemedStyles(({ KZStyleSurfaceBgcolor }, { KZBorder, KZSize }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: KZSize.sm,
    },
    line: {
      width: KZSize.lg,
      height: KZBorder.width.thick,
      backgroundColor: KZStyleSurfaceBgcolor,
    },
    step: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: KZSize.sm },
    circle: {
      width: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      borderWidth: KZBorder.width.thick,
      borderColor: KZStyleSurfaceBgcolor,
    },
    filled: { backgroundColor: KZStyleSurfaceBgcolor },
    title: { flexShrink: 1 },
  }),
);
