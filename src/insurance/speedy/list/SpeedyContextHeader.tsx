import { StyleSheet, View } from 'react-native';
import { ImageOrFallback } from '@/insurance/shared/ImageOrFallback';
import type { SpeedyHeaderWithContext } from '@/insurance/shared/speedyAnswers';
import { SpeedyTextButton } from '@/insurance/speedy/SpeedyTextButton';
import { KZCard, KZText } from '@/kits/kz';
import { KZPrimitives } from '@/kits/kz/theme/KZPrimitives';

interface SpeedyContextHeaderProps extends Omit<SpeedyHeaderWithContext, 'changeLabel'> {
  /** Without it there is no button. */
  buttonLabel?: string;
  onButtonClick: () => void;
}

/** The booking that the insurance is added to. */
export const SpeedyContextHeader = ({
  productIcon,
  title,
  maxLineTitle = 0,
  subtitle,
  maxLineSubtitle = 0,
  description,
  buttonLabel,
  onButtonClick,
}: SpeedyContextHeaderProps) => (
  <KZCard style={styles.card}>
    <View style={styles.booking}>
      <View style={styles.title}>
        {productIcon ? (
          <ImageOrFallback
            source={{ uri: productIcon }}
            fallbackComponent={null}
            resizeMode="contain"
            style={styles.icon}
          />
        ) : null}
        <KZText
          variant="uiLarge"
          numberOfLines={Math.max(0, maxLineTitle)}
          style={styles.shrinking}
        >
          {title}
        </KZText>
      </View>
      <KZText ink="KZStyleTextInkSecondary" numberOfLines={Math.max(0, maxLineSubtitle)}>
        {subtitle}
      </KZText>
      {description ? <KZText ink="KZStyleTextInkSecondary">{description}</KZText> : null}
    </View>
    {buttonLabel ? (
      <View style={styles.button}>
        <SpeedyTextButton label={buttonLabel} onPress={onButtonClick} />
      </View>
    ) : null}
  </KZCard>
);

const { KZSize } = KZPrimitives;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: KZSize.md },
  booking: { flex: 1, gap: KZSize.xs },
  title: { flexDirection: 'row', alignItems: 'center', gap: KZSize.sm },
  icon: { width: KZSize.lg, height: KZSize.lg },
  shrinking: { flexShrink: 1 },
  /** A long label leaves room for the booking. */
  button: { maxWidth: '40%' },
});
