import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AlertInfoBox } from '@/form-kit/inputs/AlertInfoBox';
import { PageAboveKeyboard } from '@/kits/common/scroll/PageAboveKeyboard';
import { ZNKButton, ZNKSnackbarContainer } from '@/kits/znk';
import type { SnackbarHandle } from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { HandledModal } from '@/platform/HandledModal';
import { findErrorText } from '@/platform/viewDescription/findErrorText';
import type { ViewDescriptionHandle, ViewDescriptionNode } from '@/platform/viewDescription/types';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { useOnce } from '@/shared/navigation/useOnce';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import AppViewDescription from '@/view-description/AppViewDescription';
import { ZNKViewDescriptionContainer } from '@/view-description/ZNKViewDescriptionContainer';
import type { TravelerPickerAutoFill } from './bookingRecords';
import { getPhoneNumber } from './bookingTravelerSelector';
import { bottomMessage } from './bottomMessage';
import { MessageDialog } from './MessageDialog';
import { type ModalHandlerProps, withModalHandler } from './page/bookingContexts';
import { isNameContainsRecurringWords } from './travelerNameRules';

const { color, spacing, style } = appResources;

interface TravelerFormDialogProps {
  isVisible: boolean;
  /** Asked for by the close button, the phone's back button and after saving: the owner hides the dialog. */
  onCloseButtonPress: () => void;
  title?: string;
  form?: ViewDescriptionNode[];
  /** What the form opens with. */
  preFill?: TravelerFormData;
  /** What its fields suggest. */
  autofill?: TravelerPickerAutoFill;
  onSave: (values: TravelerFormData) => void;
  /** Tells what the contact is for. */
  showInfo?: boolean;
}

/** The page on which somebody enters the contact or a traveler, with the form that the server sent for it. */
export const TravelerFormDialog = withModalHandler(
  ({ modalHandler, ...dialog }: TravelerFormDialogProps & ModalHandlerProps) => (
    <HandledModal {...dialog} Modal={FormDialog} handler={modalHandler} />
  ),
);

function FormDialog({ isVisible, title, onCloseButtonPress, ...form }: TravelerFormDialogProps) {
  return (
    <ModalWithHeader
      isVisible={isVisible}
      title={title}
      themeColor={color.brandKarvelBlue}
      onCloseButtonPress={onCloseButtonPress}
    >
      <TravelerFormPage {...form} onClose={onCloseButtonPress} />
    </ModalWithHeader>
  );
}

interface TravelerFormPageProps
  extends Omit<TravelerFormDialogProps, 'isVisible' | 'title' | 'onCloseButtonPress'> {
  onClose: () => void;
}

function TravelerFormPage({
  form,
  preFill,
  autofill = {},
  showInfo = false,
  onSave,
  onClose,
}: TravelerFormPageProps) {
  const description = useRef<ViewDescriptionHandle>(null);
  /** The modal would hide messages of the page. */
  const messages = useRef<SnackbarHandle>(null);
  const [isNameInQuestion, setIsNameInQuestion] = useState(false);
  // What becomes known later would mix with the person who is being typed.
  const openedWith = useOnce(() => preFill);

  const save = () => {
    onSave(withTidyPhoneNumber(description.current?.getValues() ?? {}));
    setIsNameInQuestion(false);
    onClose();
  };

  const submit = () => {
    const message = findErrorText(description.current?.validate());
    if (message) {
      messages.current?.show(bottomMessage('ALERT', message, 3000));
    } else if (isNameContainsRecurringWords(description.current?.getValues())) {
      setIsNameInQuestion(true);
    } else {
      save();
    }
  };

  return (
    <View style={styles.page}>
      <ZNKViewDescriptionContainer isInModal>
        {/* On an iPhone the suggestions below it stand on the keyboard. */}
        <PageAboveKeyboard>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ paddingBottom: ZNKUtil.getBottomInsetHeight() }}
          >
            <AppViewDescription
              ref={description}
              data={form}
              prefill={openedWith}
              autofill={autofill}
            />
            {showInfo && (
              <View style={styles.info}>
                <AlertInfoBox
                  alertType="INFO"
                  description={getText('trip_booking_form_contact_detail_dialog_note')}
                />
              </View>
            )}
            <View style={styles.save}>
              <ZNKButton
                smartKey="trip_booking_form_form_save"
                text={getText('trip_booking_form_form_save')}
                buttonStyle={style.buttonMainCta}
                style={styles.button}
                onPress={submit}
              />
            </View>
          </ScrollView>
        </PageAboveKeyboard>
      </ZNKViewDescriptionContainer>
      <ZNKSnackbarContainer ref={messages} />
      <MessageDialog
        isVisible={isNameInQuestion}
        title={getText('trip_booking_form_name_duplicate_title')}
        message={getText('trip_booking_form_name_duplicate_desc')}
        primaryButtonText={getText('trip_booking_form_name_duplicate_n')}
        secondaryButtonText={getText('trip_booking_form_name_duplicate_p')}
        buttonFlexDirection="column"
        onPrimaryButtonPress={() => setIsNameInQuestion(false)}
        onSecondaryButtonPress={save}
      />
    </View>
  );
}

/** The country code stands in for the zeros before a number. */
function withTidyPhoneNumber(values: TravelerFormData): TravelerFormData {
  const phone = getPhoneNumber(values);
  if (!phone?.phoneNumber) return values;
  // A server may have filled in a number.
  const phoneNumber = String(phone.phoneNumber).replace(/^0+/, '');
  return {
    ...values,
    travelerForm: { ...values.travelerForm, phoneNumber: { ...phone, phoneNumber } },
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#e9e9ef' },
  info: { marginTop: spacing.m, paddingHorizontal: spacing.xs },
  save: { padding: spacing.m },
  button: { height: 48 },
});
