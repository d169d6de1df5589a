import type { PropsWithChildren, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { InsuranceProductBanner } from '@/insurance/product-form/InsuranceProductBanner';
import type { ProductFormData } from '@/insurance/product-form/productFormActions';
import {
  ReusableComponentForm,
  type ReusableComponentFormHandle,
} from '@/insurance/product-form/ReusableComponentForm';
import type { LandingPageType } from '@/insurance/shared/insuranceConstants';
import { SearchFooter } from '@/insurance/shared/SearchFooter';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { PageAboveKeyboard } from '@/kits/common/scroll/PageAboveKeyboard';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TextKey } from '@/localisation/i18nFacade';

interface ProductFormProps extends Pick<ProductFormData, 'components' | 'informationText'> {
  ref: Ref<ReusableComponentFormHandle>;
  banner: LandingPageType;
  onSubmit: () => void;
  submitKey?: TextKey;
}

/** The questions of a product under its banner. Its children stand between the last question and the button. */
export const ProductForm = ({
  ref,
  banner,
  components,
  informationText,
  onSubmit,
  submitKey = 'ins_cancer_form_submit_button_text',
  children,
}: PropsWithChildren<ProductFormProps>) => (
  <PageAboveKeyboard style={styles.page}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <InsuranceProductBanner type={banner} />
      {informationText ? (
        <View style={styles.information}>
          <InfoIcon width={16} height={16} accentColor={color.uiYellowDark} />
          <ZNKText variant="ui-tiny" style={styles.informationText}>
            {informationText}
          </ZNKText>
        </View>
      ) : null}
      <View style={styles.questions}>
        <ReusableComponentForm ref={ref} data={components} />
        {children}
      </View>
      <SearchFooter smartKey={submitKey} onPress={onSubmit} />
    </ScrollView>
  </PageAboveKeyboard>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  /** Below a few questions the button still stands at the lower edge. */
  content: { flexGrow: 1 },
  information: {
    flexDirection: 'row',
    gap: spacing.xs,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: color.uiYellowLight,
  },
  informationText: { flex: 1, color: color.uiYellowDark },
  questions: { flexGrow: 1, padding: spacing.m, gap: spacing.m },
});
