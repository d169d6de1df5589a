import { type ReactElement, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { R, ZNKModal, ZNKTextInputHeader, ZNKTouchableWrapper } from '@/kits/znk';
import type { ZNKTextInputHeaderProps } from '@/kits/znk/overlays/ZNKTextInputHeader';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { filterData } from './filterData';

interface SearchListProps<Element> extends Omit<ZNKTextInputHeaderProps, 'onClose'> {
  /** Called when the list is left without a choice. */
  onClose?: () => void;
  onItemPress?: (element: Element) => void;
  /** Of the header and of the strip above it. */
  headerColor?: string;
  searchPlaceholderText?: string;
  /** Of the button that closes the list. */
  actionText?: string;
  data?: readonly Element[];
  /** The fields that are searched. Without them all are. */
  filterKeys?: readonly string[];
  renderItem: (element: Element) => ReactElement;
  keyExtractor: (element: Element) => string;
}

interface SearchListModalProps<Element> extends SearchListProps<Element> {
  isVisible: boolean;
}

const doNothing = () => {};

/** A list over the whole screen that can be searched. */
export function SearchListModal<Element>({
  isVisible,
  onClose = doNothing,
  ...list
}: SearchListModalProps<Element>) {
  return (
    <ZNKModal isVisible={isVisible} onBackButtonPress={onClose} style={styles.modal}>
      <SearchList {...list} onClose={onClose} />
    </ZNKModal>
  );
}

/** Lives as long as the modal is seen, so that each opening starts with an empty search. */
function SearchList<Element>({
  onClose,
  onItemPress = doNothing,
  headerColor = R.color.uiBluePrimary,
  searchPlaceholderText,
  actionText,
  data,
  filterKeys,
  renderItem,
  keyExtractor,
  ...header
}: SearchListProps<Element>) {
  const [keyword, setKeyword] = useState('');
  return (
    <>
      <View style={{ height: ZNKUtil.getStatusBarHeight(), backgroundColor: headerColor }} />
      <ZNKTextInputHeader
        {...header}
        placeholder={searchPlaceholderText}
        closeText={actionText}
        backgroundColor={headerColor}
        value={keyword}
        onChangeText={setKeyword}
        autoFocus
        onClose={onClose}
        onBackButtonPress={onClose}
      />
      <FlatList
        data={filterData(keyword, data, filterKeys)}
        keyExtractor={keyExtractor}
        renderItem={({ item }) => (
          <ZNKTouchableWrapper onPress={() => onItemPress(item)}>
            <View style={styles.row}>{renderItem(item)}</View>
          </ZNKTouchableWrapper>
        )}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        initialNumToRender={20}
        maxToRenderPerBatch={10}
        ListFooterComponent={<View style={{ height: ZNKUtil.getBottomInsetHeight() }} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  modal: { margin: 0, justifyContent: 'flex-start', backgroundColor: R.color.uiLightPrimary },
  row: {
    paddingHorizontal: R.spacing.m,
    paddingVertical: R.spacing.xs,
    borderBottomWidth: R.border.width.thin,
    borderBottomColor: R.color.uiLightNeutral,
  },
});
