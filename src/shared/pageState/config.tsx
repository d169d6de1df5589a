import { FullScreenError } from './FullScreenError';
import { FullScreenLoading } from './FullScreenLoading';
import { PageStateSnackbar } from './PageStateSnackbar';
import type { PageStateConfig } from './pageStateKit';

interface MessageProps {
  message?: string;
}

/** The views that every page can show; a feature replaces or adds some of its own. */
export const config: PageStateConfig = {
  page: {
    loading: FullScreenLoading,
    error: FullScreenError,
  },
  snackbar: {
    error: ({ message }: MessageProps) => (
      <PageStateSnackbar message={message} type="ERROR" position="top" />
    ),
    success: ({ message }: MessageProps) => (
      <PageStateSnackbar message={message} type="SUCCESS" position="top" />
    ),
  },
};
