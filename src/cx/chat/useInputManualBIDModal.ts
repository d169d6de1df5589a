import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { Keyboard, TextInput, type TextInputChangeEvent } from 'react-native';
import { SECTION_NAME } from '@/cx/shared/cxConstants';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import type { CompatNavigation } from '@/shared/navigation/types';
import { type ChatEntryProductData, productDataKey } from './useProductData';
import { useStartChat } from './useStartChat';

const MIN_LENGTH = 9;

/** A browser has no keyboard to hide, and the field would lose its focus to nothing. */
export function hideKeyboard() {
  if (Keyboard.isVisible()) Keyboard.dismiss();
}

export interface InputManualBIDOptions {
  navigation: CompatNavigation;
  onClose: () => void;
}

/** Keeps the booking id that a customer types, and begins the chat about it. */
export function useInputManualBIDModal({ navigation, onClose }: InputManualBIDOptions) {
  const queryClient = useQueryClient();
  const [inputBID, setInputBID] = useState('');
  const [isInputError, setIsInputError] = useState(false);
  /** The id that the backend didn't take, until the customer changes it. */
  const [refusedBID, setRefusedBID] = useState('');
  const isEdited = useRef(false);
  const { isLoading, startChat } = useStartChat({
    navigation,
    sectionName: SECTION_NAME.INPUT_BID_TRAY,
    about: { bookingId: inputBID },
    onSuccess: () => setIsInputError(false),
  });
  const isLongEnough = inputBID.length >= MIN_LENGTH;

  const findTitle = () =>
    queryClient
      .getQueryData<ChatEntryProductData>(productDataKey)
      ?.bookingData.find(({ bookingData }) => Number(bookingData.bookingId) === Number(inputBID))
      ?.bookingData.bookingTitle;

  return {
    inputBID,
    isInputError,
    isButtonEnabled: isLongEnough && inputBID !== refusedBID,
    isLoading,

    handleUpdateInputBID({ nativeEvent: { text } }: TextInputChangeEvent) {
      isEdited.current = true;
      setIsInputError(false);
      setRefusedBID('');
      // A copied id often brings blanks with it.
      const bookingId = text.trim();
      setInputBID(Number(bookingId) ? bookingId : '');
    },
    handleOnBlur() {
      if (isEdited.current) setIsInputError(!isLongEnough);
      isEdited.current = false;
    },
    async handleSubmitConversation() {
      hideKeyboard();
      const hasBegun = await startChat({ bookingId: inputBID, bookingTitle: findTitle() });
      if (hasBegun === false) setRefusedBID(inputBID);
    },
    /**
     * The first press beside an open keyboard only hides that. On Android a keyboard that has gone together with the
     * host's chat still counts as visible, but then no field has the focus.
     */
    handleSafeDismiss() {
      if (isLoading) return;
      if (Keyboard.isVisible() && TextInput.State.currentlyFocusedInput()) {
        noteChangeUnderFinger();
        Keyboard.dismiss();
      } else onClose();
    },
    /** For the next opening. */
    reset() {
      isEdited.current = false;
      setInputBID('');
      setIsInputError(false);
      setRefusedBID('');
    },
  };
}
