import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AutofillController } from '@/platform/viewDescription/types';
import { InAppAutofillList } from './autofill/InAppAutofillList';

interface ContainerProps {
  /** Whether the description is shown inside a modal. */
  isInModal?: boolean;
}

/** Those of all open screens. The last one lies on top. */
const lists: AutofillController[] = [];

function registerList(list: AutofillController | null) {
  if (!list) return undefined;
  lists.push(list);
  InAppAutofillList.instance = list;
  return () => {
    lists.splice(lists.indexOf(list), 1);
    InAppAutofillList.instance = lists.at(-1) ?? null;
  };
}

/** The area of a screen that holds a description, with room for what its forms suggest. */
export const ZNKViewDescriptionContainer = ({
  isInModal,
  children,
}: PropsWithChildren<ContainerProps>) => (
  <View style={styles.container}>
    {children}
    <InAppAutofillList ref={registerList} isInModal={isInModal} />
  </View>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
