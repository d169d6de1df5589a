import { createComponentMap } from './createComponentMap';

/** Every component that a description can name. Feature maps are built on it with `createComponentMap`. */
export const DefaultComponentMap = createComponentMap({
  OrderedList: () => require('./components/OrderedList').default,
  Paragraph: () => require('./components/Paragraph').default,
  QuotedText: () => require('./components/QuotedText').default,
  Title: () => require('./components/Title').default,
  UnorderedList: () => require('./components/UnorderedList').default,
});
