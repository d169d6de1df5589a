import type { FaqArticle } from '@/cx/shared/helpCenterProductActions';
import type { SortableResource } from '@/cx/shared/helpCenterResourceActions';
import type { CxPageProps } from '@/cx/shared/withCxPage';
import type { ProductAnchor } from './productQueries';

export interface ProductTopicsProps extends CxPageProps {
  product: string;
  /** The topic that the page was opened for. */
  anchor?: string;
  title: string;
  categories: ProductAnchor[];
  buttons: SortableResource[];
  faqTitle: string;
  faqImage?: string;
  faqArticles: FaqArticle[];
  /** Runs what leaves the app's own pages. During a call the customer must first agree to end it. */
  leaveBy: (leave: () => void) => void;
}
