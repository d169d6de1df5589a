/*
 * Lists every entry of products as a category, with or without a label; the name serves as both
 * slug and deep link.
 */
import { sample } from '@host/sample';
import type { HelpCenterProduct } from '@/cx/shared/productListQuery';
import { productIcon, products } from '../../products';

export default sample<{ answer: { categories: HelpCenterProduct[] } }>(() => ({
  categories: Object.entries(products).map(([name, { title }]) => ({
    slug: name,
    title,
    imageUrl: productIcon(name),
    deepLink: name,
  })),
}));
