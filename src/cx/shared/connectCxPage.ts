import { connect } from 'react-redux';
import { helpCenterSharedSelectors } from './helpCenterShared';

const { getCountry, getCurrentCurrency, getLang } = helpCenterSharedSelectors;

/** Gives a page `country`, `lang` and `currency` of its customer, and the store's `dispatch`. */
export const connectCxPage = connect((state: Record<string, unknown>) => ({
  country: getCountry(state),
  lang: getLang(state),
  currency: getCurrentCurrency(state),
}));
