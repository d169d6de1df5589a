import type { ComponentType } from 'react';
import type { CxPageProps } from '@/cx/shared/withCxPage';
import { copyStatics } from '@/platform/copyStatics';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { HelpCenterWebviewPage } from './HelpCenterWebviewPage';
import { useHelpCenterProvider } from './HelpCenterWebviewProvider';

/** Shows the web page of a help-center screen in its place, where the help center is served that way. */
export function withHelpCenterFeatureControl<Props extends CxPageProps, Statics extends object>(
  Screen: ComponentType<Props> & Statics,
) {
  const Inner: ComponentType<Props> = Screen;

  function HelpCenterScreen(props: Props) {
    const { enable, isLoading } = useHelpCenterProvider();
    if (isLoading) return <FullScreenLoading />;
    return enable ? <HelpCenterWebviewPage {...props} /> : <Inner {...props} />;
  }
  return copyStatics(HelpCenterScreen, Screen as Statics);
}
