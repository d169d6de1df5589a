import { ZNKButton } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { CenteredLoadingView } from './CenteredLoadingView';

interface PagesEndProps {
  isLoadingMore: boolean;
  hasFailedToLoadMore: boolean;
  retry: () => void;
}

/** Says below a list that its next page is on its way, or asks for that again. Takes the result of `usePages`. */
export function PagesEnd({ isLoadingMore, hasFailedToLoadMore, retry }: PagesEndProps) {
  if (isLoadingMore) return <CenteredLoadingView />;
  if (!hasFailedToLoadMore) return null;
  return <ZNKButton variant="text" text={getText('general_button_try_again')} onPress={retry} />;
}
