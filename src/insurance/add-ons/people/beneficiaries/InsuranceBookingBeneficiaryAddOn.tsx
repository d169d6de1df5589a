/*
 * Lets the user enter one to three beneficiaries and hands them back as a payload once their
 * shares make up 100. The list of cards is the state of the page, while what is typed lives in the
 * form, under the name of each card. Adding or removing a card goes through `change`, which also
 * deals the shares out anew. On saving, `readPayload` joins the two again by looking up the form's
 * values in the order of the cards.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Form } from '@/form-kit/Form';
import type { FormObject } from '@/form-kit/types';
import { AddOnPage, type AddOnPageParams } from '@/insurance/add-ons/AddOnPage';
import { addOnScreen } from '@/insurance/add-ons/addOnScreen';
import { paramsOf } from '@/insurance/shared/paramsOf';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKSnackbarContainer, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { dateToYearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { BeneficiaryForm } from './BeneficiaryForm';
import {
  type BeneficiariesPayload,
  type Beneficiary,
  type BeneficiaryDisplay,
  defaultBeneficiarySplits,
  MAX_BENEFICIARIES,
} from './beneficiary';

export interface BeneficiaryParams extends AddOnPageParams<BeneficiariesPayload> {
  pageTitle: string;
  addOnDisplay: BeneficiaryDisplay;
  /** What was entered before. */
  addOnData?: BeneficiariesPayload;
}

interface Card {
  /** Of its form. No later one takes it over. */
  name: string;
  /**
   * Only gives the fields their first values. It isn't updated while the user types, so the
   * current values have to be read from the form.
   */
  saved?: Beneficiary;
}

/**
 * The date field holds a `Date`, whereas the payload needs a `YearMonthDay`; `readPayload`
 * converts it.
 */
type BeneficiaryValues = Omit<Beneficiary, 'birthDate'> & { birthDate: Date };

/** Asks who gets what the insurance pays, and how it is shared. */
function BeneficiaryPage({ navigation }: NavigationProps) {
  const { addOnDisplay: display, addOnData } = paramsOf<BeneficiaryParams>(navigation);
  // Relies on the whole being last: with ten steps from 10 to 100, three cards cut the list to its
  // first eight, so that 80 is the most one can get and 10 is left for each of the others.
  const { entitlementPercentage = [] } = display;
  const form = useRef<FormObject>(null);
  // Runs on the first render only. Nulls are dropped before the names are given, so the names run
  // from 0 without gaps, and an empty list still yields one blank card.
  const [cards, setCards] = useState<Card[]>(() => {
    const saved = addOnData?.listBeneficiary?.filter((beneficiary) => beneficiary !== null) ?? [];
    return saved.length > 0
      ? saved.map((beneficiary, index) => ({ name: `${index}`, saved: beneficiary }))
      : [{ name: '0' }];
  });
  // The next unused name, not the number of cards. With two saved cards, "0" and "1", the first
  // added is "2"; if that is removed, the next is "3". Going by the length instead could repeat a
  // name still in use, or give a new card the React key and form values of another.
  const formCount = useRef(cards.length);

  // `next` has one to three cards: the first has no delete button, and the add button goes away at
  // `MAX_BENEFICIARIES`. A higher maximum needs another row in `defaultBeneficiarySplits`, or
  // `split` is undefined here.
  const change = (next: Card[]) => {
    setCards(next);
    // Another card stands where the pressed one was, and a second tap would meet it.
    noteChangeUnderFinger();
    // Shares chosen by hand are replaced as well. Going from three cards to two turns 40, 30, 30
    // into 50, 50, by position in the list and not by name.
    const split = defaultBeneficiarySplits[next.length];
    form.current?.setValue(
      Object.fromEntries(
        next.map(({ name }, index) => [name, { entitlementPercentage: split[index] }]),
      ),
    );
  };
  const add = () => change([...cards, { name: `${formCount.current++}` }]);

  // Gives undefined when there is nothing fit to be saved. Field errors and a wrong total are both
  // reported in the same attempt, which is why neither check returns early.
  const readPayload = (): BeneficiariesPayload | undefined => {
    const errors = form.current?.validate();
    const values = form.current?.getShownValue<Record<string, BeneficiaryValues>>() ?? {};
    // Goes by the cards, so the payload keeps the order on the screen and has no entry for a
    // removed card.
    const beneficiaries = cards.map(({ name }) => values[name]);
    // The shares are text, and without `Number` they would be strung together. 40, 30 and 30 pass,
    // 50 and 30 make 80 and don't; a share that isn't set makes the sum NaN, which fails too.
    const total = beneficiaries.reduce((sum, one) => sum + Number(one.entitlementPercentage), 0);
    if (errors) form.current?.goToError();
    if (total !== 100) tellOfTotal();
    if (errors || total !== 100) return undefined;
    return {
      listBeneficiary: beneficiaries.map((beneficiary) => ({
        ...beneficiary,
        birthDate: dateToYearMonthDay(beneficiary.birthDate),
      })),
    };
  };

  return (
    <AddOnPage navigation={navigation} readPayload={readPayload}>
      <Form
        fieldRef={(given) => {
          form.current = given;
        }}
      >
        {cards.map(({ name, saved }, index) => (
          <View key={name} style={styles.card}>
            <View style={styles.heading}>
              <ZNKText variant="title-2" accessibilityRole="header" style={styles.title}>
                {`${getText('ins_venaro_rencana_aksi_beneficiary')} ${index + 1}`}
              </ZNKText>
              {index > 0 && (
                <ZNKTouchableWrapper
                  hitSlop={spacing.s}
                  onPress={() => change(cards.filter((card) => card.name !== name))}
                >
                  <View>
                    <ZNKText
                      variant="ui-small"
                      ink="primary-interactive"
                      smartKey="ins_venaro_rencana_aksi_beneficiary_delete"
                    />
                  </View>
                </ZNKTouchableWrapper>
              )}
            </View>
            <BeneficiaryForm
              name={name}
              display={display}
              saved={saved}
              // Each of the others gets something too.
              percentages={entitlementPercentage.slice(
                0,
                entitlementPercentage.length - cards.length + 1,
              )}
            />
          </View>
        ))}
      </Form>
      {cards.length < MAX_BENEFICIARIES && (
        <ZNKTouchableWrapper onPress={add}>
          <View style={styles.add}>
            <PlusIcon accentColor={appResources.color.uiBluePrimary} />
            <ZNKText
              variant="ui-baseline"
              ink="primary-interactive"
              smartKey="ins_venaro_rencana_aksi_beneficiary_add"
              style={styles.title}
            />
          </View>
        </ZNKTouchableWrapper>
      )}
    </AddOnPage>
  );
}

/**
 * The offset keeps the message below the app bar, since it is placed at the top.
 */
const tellOfTotal = () =>
  ZNKSnackbarContainer.show({
    variant: 'ERROR',
    message: getText('ins_venaro_rencana_aksi_percentage_error'),
    position: 'top',
    offset: ZNKUtil.getAppBarHeight(),
    duration: 5000,
  });

/**
 * The title is read from the same `pageTitle` parameter that `BeneficiaryParams` requires of
 * whoever opens the page.
 */
export const InsuranceBookingBeneficiaryAddOn = addOnScreen(BeneficiaryPage, (navigation) =>
  navigation.getParam<string>('pageTitle'),
);

/**
 * Has to stand before `styles`, which reads it as soon as the module loads. The page above can use
 * both because it reads them only when it renders.
 */
const { spacing } = appResources;

const styles = StyleSheet.create({
  card: { gap: spacing.xs, marginBottom: spacing.m },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  title: { flex: 1 },
  add: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingVertical: spacing.s },
});
