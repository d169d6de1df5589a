/*
 * Shows the questions of one claim section on a page of its own and hands the answers back through
 * the `onSave` callback found among the navigation parameters. A press on the button starts a
 * timer, and when that runs out the form is validated and read, the press is tracked, `onSave`
 * gets the answers and the page is popped. Until then nothing leaves the form, so going back drops
 * what was typed.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { FieldsPage } from '@/insurance/claim/FieldsPage';
import { useClaimTracking } from '@/insurance/claim/useClaimTracking';
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import {
  ReusableComponentForm,
  type ReusableComponentFormHandle,
} from '@/insurance/product-form/ReusableComponentForm';
import { paramsOf } from '@/insurance/shared/paramsOf';
import { ZNKButton, ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useLatest } from '@/platform/useLatest';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { NavigationOptionsArgument } from '@/shared/navigation/types';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { ClaimFormSection } from './claimFormRecords';

export type EditorParams = Pick<ClaimFormSection, 'title' | 'components' | 'sectionType'> & {
  /** Earlier answers. */
  value?: ReusableComponentAnswer[];
  onSave: (answers: ReusableComponentAnswer[]) => void;
  benefitName?: string;
  insurancePlanBenefitId?: string | number;
  policyId?: string;
};

/** Several quick presses save once, so long after the last of them. */
const SAVE_DELAY = 500;

/** The questions of one section of a claim. Only "Save" changes what the claim holds. */
function ClaimFormDetailScreen({ navigation }: NavigationProps) {
  const { components, value, onSave, sectionType, benefitName, insurancePlanBenefitId, policyId } =
    paramsOf<EditorParams>(navigation);
  const form = useRef<ReusableComponentFormHandle>(null);
  const tracking = useClaimTracking('INSURANCE_CLAIM_FORM_ADD_DETAIL_PAGE', {
    hasBackEvent: false,
  });
  const about = { policy_id: policyId, benefit_name: benefitName, section_id: sectionType };

  // Holds the object of the first render. `about` is built anew on each render, so as a dependency
  // of the effect it would run the tracking again every time.
  const opened = useRef(about);
  useEffect(() => {
    tracking.trackOpened(opened.current);
  }, [tracking]);

  const save = useLatest(() => {
    // Whoever went back meanwhile may still see the page leave.
    if (!navigation.isFocused() || !form.current?.validate()) return;
    const answers = form.current.getValue();
    tracking.trackPress('SAVE_BUTTON', {
      ...about,
      plan_benefit_id: insurancePlanBenefitId,
      spec_form: answers,
    });
    // The answers go out before the page is popped, and a form that fails validation reaches
    // neither step.
    onSave(answers);
    navigation.pop();
  });
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Cancels a save that is still waiting when the page unmounts. The ref is read at cleanup, so it
  // is the newest timer that gets cleared.
  useEffect(() => () => clearTimeout(waiting.current), []);
  const saveSoon = () => {
    // Presses at 0 and 400 ms leave one timer: the first, due at 500, is cleared, and the save
    // runs at 900.
    clearTimeout(waiting.current);
    waiting.current = setTimeout(() => save.current(), SAVE_DELAY);
  };

  return (
    <FieldsPage style={styles.page}>
      <ZNKCardView style={styles.card}>
        <ReusableComponentForm ref={form} data={components} preFill={value} />
      </ZNKCardView>
      <ZNKButton variant="main-cta" text={getText('ins_save')} onPress={saveSoon} />
    </FieldsPage>
  );
}

export const InsuranceClaimFormDetail = Object.assign(wrapScreen(ClaimFormDetailScreen), {
  navigationOptions: ({ navigation }: NavigationOptionsArgument) => ({
    title: navigation.getParam<string | undefined>('title'),
  }),
  trackedParams: ['title', 'sectionType', 'benefitName', 'insurancePlanBenefitId', 'policyId'],
});

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { backgroundColor: color.uiLightStain },
  card: { padding: spacing.m },
});
