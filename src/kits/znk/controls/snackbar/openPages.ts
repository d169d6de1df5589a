import type { SnackbarHandle } from './createSnackbarPresenter';

interface OpenPage {
  snackbar: SnackbarHandle;
  /** Whether the user sees the page's root. */
  isInFront(): boolean;
}

const pages: OpenPage[] = [];

/** The pages that can show snackbars, in the order of their last drawing. */
export const openPages = {
  /** The result takes the page away again. */
  add(page: OpenPage): () => void {
    pages.push(page);
    return () => pages.splice(pages.indexOf(page), 1);
  },
  findInFront: () => pages.findLast((page) => page.isInFront()),
};
