/*
 * Maps each product that has a label, under its name in capitals, to its slug and icon; products
 * without a label are left out.
 */
import { sample } from '@host/sample';
import type { ProductDataByType } from '@/cx/helpCenter/home/homePageQueries';
import { productIcon, products } from '../../products';

export default sample<{ answer: { result: ProductDataByType } }>(() => ({
  result: Object.fromEntries(
    Object.entries(products)
      .filter(([, { label }]) => label)
      .map(([name]) => [name.toUpperCase(), { productSlug: name, icon: productIcon(name) }]),
  ),
}));
