import { createComponentMap } from '@/platform/viewDescription/createComponentMap';

/** The widgets of phones, by the type of their sections. Each is loaded when it is first drawn. */
export const MOBILE_COMPONENT_MAP = createComponentMap({
  TITLE: () => require('../widgets/TitleMobile').TitleMobile,
  ARTICLE_LIST: () => require('../widgets/ArticleListMobile').ArticleListMobile,
});

/** The widgets of web pages. */
export const DESKTOP_COMPONENT_MAP = createComponentMap({});
