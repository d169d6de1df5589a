import { type PropsWithChildren, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { SearchFooter } from '@/insurance/shared/SearchFooter';
import { useIsOpen } from '@/insurance/shared/useIsOpen';
import { PageAboveKeyboard } from '@/kits/common/scroll/PageAboveKeyboard';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { isSameContent } from '@/platform/isSameContent';
import { safeAwait } from '@/platform/safeAwait';
import { useLatest } from '@/platform/useLatest';
import type { CompatNavigation } from '@/shared/navigation/types';

/** What the page of every add-on is opened with. */
export interface AddOnPageParams<Payload>
  extends Pick<InsuranceProductSpec, 'productType' | 'productSubType'> {
  /** Stores what the customer has entered. */
  setAddOnSpec: (payload: Payload) => void;
}

interface AddOnPageProps<Payload> {
  navigation: CompatNavigation;
  /** Of the button's text. */
  saveKey?: TextKey;
  isSaveDisabled?: boolean;
  /** Gives what the booking gets. Nothing keeps the page open, as does a request that fails. */
  readPayload: () => Payload | undefined | Promise<Payload | undefined>;
  /** Tells others of the payload before the booking gets it. The page stays open when that fails. */
  report?: (payload: Payload) => Promise<void>;
  onSaved?: (payload: Payload) => void;
}

/**
 * The page on which an add-on is entered. Its button hands the payload to the booking form and closes the page. The way
 * back changes nothing, also while something is being saved.
 */
export function AddOnPage<Payload>({
  navigation,
  saveKey = 'ins_save',
  isSaveDisabled,
  readPayload,
  report,
  onSaved,
  children,
}: PropsWithChildren<AddOnPageProps<Payload>>) {
  const isOpen = useIsOpen();
  const isBusy = useRef(false);
  const [isSaving, setIsSaving] = useState(false);
  const markSaving = (isOn: boolean) => {
    isBusy.current = isOn;
    setIsSaving(isOn);
  };

  const latestRead = useLatest(readPayload);
  /** What is corrected while others are being told is what counts, and they learn of it too. */
  const settlePayload = async (): Promise<Payload | undefined> => {
    const payload = await latestRead.current();
    if (payload === undefined || !report) return payload;
    await report(payload);
    return isSameContent(payload, await latestRead.current()) ? payload : settlePayload();
  };

  const save = async () => {
    if (isBusy.current) return;
    markSaving(true);
    const [payload, failure] = await safeAwait(settlePayload());
    if (!isOpen.current) return;
    if (failure || payload === undefined) {
      markSaving(false);
      if (failure) tellAboveButton(getText('general_error_internal_server_error'), 2000);
      return;
    }
    // The button stays as it is until the page has gone.
    navigation.getParam<AddOnPageParams<Payload>['setAddOnSpec']>('setAddOnSpec')(payload);
    onSaved?.(payload);
    navigation.pop();
  };

  return (
    <PageAboveKeyboard style={styles.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        // Not by `keyboardDismissMode`: browsers also scroll to a field that gets the focus, and it would lose it.
        onScrollBeginDrag={Keyboard.dismiss}
        contentContainerStyle={styles.content}
      >
        <View style={styles.fields}>{children}</View>
        <SearchFooter
          smartKey={saveKey}
          disabled={isSaveDisabled}
          loading={isSaving}
          onPress={save}
        />
      </ScrollView>
    </PageAboveKeyboard>
  );
}

/** Says at the lower edge what is wrong, but leaves free the button, for who has mended it already. */
export const tellAboveButton = (message: string, duration = 3000) =>
  ZNKSnackbarContainer.show({
    variant: ZNKSnackbarContainer.VARIANT.ALERT,
    message,
    position: 'bottom',
    offset: BUTTON_SPACE + ZNKUtil.getBottomInsetHeight(),
    duration,
  });

const BUTTON_SPACE = 48 + 2 * appResources.spacing.m;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
  /** Below a few fields the button still stands at the lower edge. */
  content: { flexGrow: 1 },
  fields: {
    flexGrow: 1,
    padding: appResources.spacing.m,
    paddingTop: appResources.spacing.s,
    gap: appResources.spacing.s,
  },
});
