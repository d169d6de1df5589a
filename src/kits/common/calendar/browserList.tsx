import type { FlatList, FlatListProps } from 'react-native';
import type { Month } from './monthDays';

/** What a list of months needs besides in a browser. */
export const browserListProps: Partial<FlatListProps<Month>> = {};

export const carryFocus = (_list: FlatList<Month> | null, _index: number) => {};
