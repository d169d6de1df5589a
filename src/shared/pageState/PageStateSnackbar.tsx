import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { AnimatedSnackbar, type AnimatedSnackbarProps } from './AnimatedSnackbar';
import { usePageState } from './pageState';

type PageStateSnackbarProps = Omit<AnimatedSnackbarProps, 'actionButtonOnPress' | 'topMargin'>;

/** A message of the page, just below the status bar. Its action and its end reset the page state. */
export function PageStateSnackbar(props: PageStateSnackbarProps) {
  const { resetPageState } = usePageState();
  return (
    <AnimatedSnackbar
      {...props}
      actionButtonOnPress={resetPageState}
      topMargin={ZNKUtil.getStatusBarHeight()}
    />
  );
}
