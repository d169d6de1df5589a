import type { CompatNavigation } from '../types';
import { buildHeaderOptions } from './buildHeaderOptions';
import { LegacyHeaderBackButton } from './LegacyHeaderBackButton';
import { LegacyHeaderTitle } from './LegacyHeaderTitle';

export { defaultHeaderStyle, getDefaultHeaderTitleStyle } from './buildHeaderOptions';

/** The header that the card stack lays under every screen's own options. */
export const legacyDefaultHeaderOptions = ({ navigation }: { navigation: CompatNavigation }) =>
  buildHeaderOptions({ navigation, Title: LegacyHeaderTitle, BackButton: LegacyHeaderBackButton });
