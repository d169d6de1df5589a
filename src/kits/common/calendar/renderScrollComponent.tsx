import type { FlatListProps } from 'react-native';
import type { Month } from './monthDays';

/** A phone's own will do. */
export const renderScrollComponent: FlatListProps<Month>['renderScrollComponent'] = undefined;
