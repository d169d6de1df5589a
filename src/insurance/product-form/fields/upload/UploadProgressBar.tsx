import type { ComponentProps } from 'react';
import { ThemeProvider, useTheme, ZNKProgressBar } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface UploadProgressBarProps extends ComponentProps<typeof ZNKProgressBar> {
  progressBarColor?: string;
}

/** The kit's bar in a colour of its own. */
export function UploadProgressBar({
  progressBarColor = appResources.color.uiBluePrimary,
  ...bar
}: UploadProgressBarProps) {
  const theme = useTheme();
  return (
    <ThemeProvider value={{ ...theme, tintPrimary: progressBarColor }}>
      <ZNKProgressBar {...bar} />
    </ThemeProvider>
  );
}
