import { createContext } from 'react';

interface ChatEntryPointLayout {
  /** Whether the customer is asked to type a booking id. */
  showInputManualBIDModal: boolean;
  setShowInputManualBIDModal: (isShown: boolean) => void;
}

/** What the layout of the chat entry page lets its content do. */
export const ContactUsChatEntryPointLayoutContext = createContext<ChatEntryPointLayout>({
  showInputManualBIDModal: false,
  setShowInputManualBIDModal() {
    if (__DEV__) console.warn('setState called before context is initialized');
  },
});
