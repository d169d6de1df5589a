import { StyleSheet, View } from 'react-native';
import { escapeMarkup } from '@/kits/common/markup/escapeMarkup';
import { ZNKButton, ZNKHtmlText, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { PointsIcon } from '../PointsIcon';

const { color, elevation, spacing, style, typography } = appResources;

interface SeatPriceBarProps {
  price: CurrencyValue;
  totalLoyaltyPoint?: string | number;
  /** A seat is still to be picked. */
  disabled: boolean;
  onPress: () => void;
}

/** What the tickets cost and earn, and the way to buy them. */
export const SeatPriceBar = ({
  price,
  totalLoyaltyPoint,
  disabled,
  onPress,
}: SeatPriceBarProps) => (
  <View style={[styles.bar, { paddingBottom: spacing.s + (ZNKUtil.isIphoneX() ? 24 : 0) }]}>
    <View style={styles.texts}>
      <ZNKText style={styles.label}>{getText('event_seat_picker_total_price')}</ZNKText>
      {!totalLoyaltyPoint && <View style={styles.spacer} />}
      <ZNKText style={styles.price}>{currencyValueFormatter.format(price)}</ZNKText>
      {totalLoyaltyPoint ? (
        <View style={styles.points}>
          <View>
            <PointsIcon width={12} height={10} accentColor={color.brandKarvelBlue} />
          </View>
          <View style={styles.pointsText}>
            <ZNKHtmlText
              htmlText={`<p>${getText('event_seat_picker_loyalty_point', {
                totalLoyaltyPoint: escapeMarkup(String(totalLoyaltyPoint)),
              })}</p>`}
              htmlStyles={htmlStyles}
            />
          </View>
        </View>
      ) : null}
    </View>
    <ZNKButton
      text={getText('event_seat_picker_cta')}
      buttonStyle={style.buttonMainCta}
      disabled={disabled}
      style={styles.button}
      onPress={onPress}
    />
  </View>
);

const htmlStyles = {
  p: { ...typography.uiTiny, color: color.uiDarkSecondary },
  b: { color: color.brandKarvelBlue },
};

const styles = StyleSheet.create({
  bar: {
    ...elevation.float,
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: spacing.s,
    paddingHorizontal: spacing.m,
    backgroundColor: color.uiLightPrimary,
  },
  texts: { flex: 1, marginRight: spacing.s },
  label: { ...typography.uiTiny, color: color.uiDarkSecondary },
  spacer: { height: 4 },
  price: { ...typography.title1, color: color.uiOrangePrimary },
  points: { flexDirection: 'row', alignItems: 'center' },
  pointsText: { flexShrink: 1, marginLeft: spacing.xxs },
  button: { width: 140 },
});
