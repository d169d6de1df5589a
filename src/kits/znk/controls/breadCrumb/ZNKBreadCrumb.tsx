import { useTheme } from '../../theme/ThemeContext';
import { BreadCrumbHorizontalList } from './BreadCrumbHorizontalList';
import { type BreadCrumbListProps, BreadCrumbVerticalList } from './BreadCrumbVerticalList';

const VARIANT = { HORIZONTAL: 'horizontal', VERTICAL: 'vertical' } as const;

const lists = {
  [VARIANT.VERTICAL]: BreadCrumbVerticalList,
  [VARIANT.HORIZONTAL]: BreadCrumbHorizontalList,
};

interface ZNKBreadCrumbProps extends Omit<BreadCrumbListProps, 'theme'> {
  positionVariant: keyof typeof lists;
}

/** The steps of a process that takes several pages, and where the user is in it. */
export function ZNKBreadCrumb({ positionVariant, ...rest }: ZNKBreadCrumbProps) {
  const theme = useTheme();
  const List = lists[positionVariant] ?? BreadCrumbHorizontalList;
  return <List {...rest} theme={theme} />;
}

ZNKBreadCrumb.VARIANT = VARIANT;
