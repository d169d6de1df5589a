import type { CompatNavigation } from '../types';
import { buildHeaderOptions } from './buildHeaderOptions';
import { HeaderBackButton } from './HeaderBackButton';
import { HeaderTitle } from './HeaderTitle';

export { defaultHeaderStyle, getDefaultHeaderTitleStyle } from './buildHeaderOptions';

/** The header that the native stack lays under every screen's own options. */
export const defaultHeaderOptions = ({ navigation }: { navigation: CompatNavigation }) => ({
  ...buildHeaderOptions({ navigation, Title: HeaderTitle, BackButton: HeaderBackButton }),
  headerTitleAlign: 'left' as const,
});
