import { StyleSheet, View } from 'react-native';
import { ImageOrFallback } from '@/insurance/shared/ImageOrFallback';
import { ShieldIcon } from '@/insurance/shared/pictures/ShieldIcon';
import { PriceBefore } from '@/insurance/speedy/PriceBefore';
import { SpeedyTextButton } from '@/insurance/speedy/SpeedyTextButton';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { DeleteIcon } from '@/kits/common/pictures/DeleteIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { KZButton, KZText, useKZTheme } from '@/kits/kz';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';
import { getText } from '@/localisation/i18nFacade';

interface SpeedyPlanCardProps {
  isSelected: boolean;
  onAdd: () => void;
  onRemove: () => void;
  onBenefitDetailClick: () => void;
  productIconURL?: string;
  name?: string;
  /** Before a discount. */
  basePrice?: string;
  finalPrice: string;
  /** For whom the price is, such as one person. */
  paxLabel?: string;
  description?: string;
  benefits?: string[];
  benefitDetailButtonLabel?: string;
  addButtonLabel?: string;
  removeButtonLabel?: string;
  /** A badge, which holds the card. */
  additionalInfo?: { iconURL?: string; text?: string; color?: string };
}

const SHOWN_BENEFITS = 3;

export function SpeedyPlanCard({
  isSelected,
  onAdd,
  onRemove,
  onBenefitDetailClick,
  productIconURL,
  name,
  basePrice,
  finalPrice,
  paxLabel,
  description,
  benefits = [],
  benefitDetailButtonLabel,
  addButtonLabel,
  removeButtonLabel,
  additionalInfo,
}: SpeedyPlanCardProps) {
  const { KZComponents } = useKZTheme();
  const styles = useStyles();
  const withName = (label?: string) => [label, name].filter(Boolean).join(', ');
  const ProductPicture = <ShieldIcon {...iconSize} />;
  const num = benefits.length - SHOWN_BENEFITS;
  return (
    <View style={additionalInfo && [styles.badge, { backgroundColor: additionalInfo.color }]}>
      <View style={[styles.card, isSelected && styles.selectedCard]}>
        <View style={[styles.header, isSelected && styles.selectedHeader]}>
          {productIconURL ? (
            <ImageOrFallback
              source={{ uri: productIconURL }}
              fallbackComponent={ProductPicture}
              resizeMode="contain"
              style={iconSize}
            />
          ) : (
            ProductPicture
          )}
          <View style={styles.texts}>
            <KZText variant="uiHuge" numberOfLines={2}>
              {name}
            </KZText>
            <View style={styles.prices}>
              <PriceBefore>{basePrice}</PriceBefore>
              <KZText variant="uiLarge" ink="KZStyleTextInkPrice">
                {finalPrice}
              </KZText>
              <KZText ink="KZStyleTextInkSecondary">{paxLabel}</KZText>
            </View>
          </View>
        </View>
        <View style={styles.content}>
          {description ? <KZText variant="paragraphSmall">{description}</KZText> : null}
          {benefits.slice(0, SHOWN_BENEFITS).map((benefit) => (
            <View key={benefit} style={styles.benefit}>
              <CheckIcon
                width={16}
                height={16}
                accentColor={KZComponents.KZStyleIconInkHighlightGreen}
              />
              <KZText variant="paragraphSmall" numberOfLines={2} style={styles.texts}>
                {benefit}
              </KZText>
            </View>
          ))}
          {num > 0 && (
            <KZText ink="KZStyleTextInkSecondary">
              {getText('ins_speedy_other_benefit_label', { num })}
            </KZText>
          )}
        </View>
        <View style={styles.actions}>
          <SpeedyTextButton
            label={benefitDetailButtonLabel}
            accessibilityLabel={withName(benefitDetailButtonLabel)}
            onPress={onBenefitDetailClick}
          />
          {isSelected ? (
            <SpeedyTextButton
              label={removeButtonLabel}
              accessibilityLabel={withName(removeButtonLabel)}
              Icon={DeleteIcon}
              onPress={onRemove}
            />
          ) : (
            <View style={styles.addButton}>
              <KZButton
                label={addButtonLabel}
                accessibilityLabel={withName(addButtonLabel)}
                role="SECONDARY"
                TrailingIcon={PlusIcon}
                onPress={onAdd}
              />
            </View>
          )}
        </View>
      </View>
      {additionalInfo && (
        <View style={styles.badgeRow}>
          {additionalInfo.iconURL ? (
            <ImageOrFallback
              source={{ uri: additionalInfo.iconURL }}
              fallbackComponent={null}
              resizeMode="contain"
              style={styles.badgeIcon}
            />
          ) : null}
          <KZText style={styles.texts}>{additionalInfo.text}</KZText>
        </View>
      )}
    </View>
  );
}

const iconSize = { width: 32, height: 32 };

const useStyles = createThemedStyles((tokens, { KZBorder, KZRadius, KZSize }) =>
  StyleSheet.create({
    badge: { borderRadius: KZRadius.md },
    card: {
      borderWidth: KZBorder.width.thick,
      borderRadius: KZRadius.md,
      borderColor: tokens.KZStyleLineBordercolorBold,
      overflow: 'hidden',
      backgroundColor: tokens.KZStyleSurfaceBgcolor,
    },
    selectedCard: { borderColor: tokens.KZStyleLineBordercolorActive },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: KZSize.md,
      padding: KZSize.md,
      backgroundColor: '#F1F2FB',
    },
    selectedHeader: { backgroundColor: tokens.KZStyleSurfaceBgcolorActive },
    texts: { flex: 1 },
    prices: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: KZSize.sm,
      marginTop: KZSize.xs,
    },
    content: { gap: KZSize.sm, paddingHorizontal: KZSize.md, paddingTop: KZSize.md },
    benefit: { flexDirection: 'row', alignItems: 'center', gap: KZSize.sm },
    actions: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: KZSize.lg,
      minHeight: 56,
      paddingHorizontal: KZSize.md,
    },
    /** What stands beside it gives way first. */
    addButton: { maxWidth: '50%' },
    badgeRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: KZSize.sm,
      paddingHorizontal: KZSize.md,
      paddingVertical: KZSize.sm,
    },
    badgeIcon: { width: KZSize.md, height: KZSize.md },
  }),
);
