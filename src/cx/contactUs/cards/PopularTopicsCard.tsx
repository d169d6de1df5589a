/*
 * Lays out the card that follows the bookings: a title, articles, help-center products and a
 * button to the help center. It keeps no state and takes its data and handlers from useCard. The
 * article box receives the whole card, while the other parts get just what they use.
 */
import { StyleSheet, View } from 'react-native';
import { ContactUsHelpCenterProducts } from '@/cx/contactUs/ContactUsHelpCenterProducts';
import { KZButton } from '@/kits/kz';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { BookingCardArticleBox } from './BookingCardArticleBox';
import type { BookingCard } from './useCard';

/** Leads to the answers that most customers look for. */
export function PopularTopicsCard(card: BookingCard) {
  return (
    <View style={styles.card}>
      <ZNKText variant={ZNKText.VARIANT.TITLE_1} style={styles.inset}>
        {getText('cx_helpcenter_faq_section_title')}
      </ZNKText>
      <BookingCardArticleBox {...card} />
      <ContactUsHelpCenterProducts
        handlePressHelpCenterProduct={card.handlePressHelpCenterProduct}
      />
      <View style={[styles.inset, styles.footer]}>
        <KZButton
          stretchable
          label={getText('cx_contactus_card_help_center_cta')}
          onPress={() => card.handlePressHelpCenter(card.index)}
          testID="button-help-center-cta-card"
        />
      </View>
    </View>
  );
}

const { spacing } = appResources;
/**
 * The card grows to fill its slot, and the footer's automatic top margin takes up the spare
 * height, so the button stays at the bottom when there is little content.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, gap: spacing.s, paddingVertical: spacing.m },
  inset: { marginHorizontal: spacing.m },
  footer: { marginTop: 'auto' },
});
