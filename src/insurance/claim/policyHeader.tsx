import { InsuranceHeaderTitle } from '@/insurance/certificate/header/InsuranceHeaderTitle';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import type { NavigationOptions } from '@/shared/navigation/types';

/** Shows the product and, through a text with `{{policyId}}`, the policy that a screen was opened for. */
export const policyHeader = (subtitle: TextKey): NavigationOptions => ({
  headerTitle: ({ getParam }) => (
    <InsuranceHeaderTitle
      title={getParam('productName')}
      subtitle={getText(subtitle, { policyId: getParam<string>('policyId', '') })}
    />
  ),
});
