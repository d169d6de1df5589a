import type { ComponentProps } from 'react';
import { R, ThemeProvider, useTheme, ZNKProgressBar } from '@/kits/znk';

interface UploadProgressBarProps extends ComponentProps<typeof ZNKProgressBar> {
  progressBarColor?: string;
}

/** The kit's bar in a colour of its own. */
export function UploadProgressBar({
  progressBarColor = R.color.uiBluePrimary,
  ...bar
}: UploadProgressBarProps) {
  const theme = useTheme();
  return (
    <ThemeProvider value={{ ...theme, tintPrimary: progressBarColor }}>
      <ZNKProgressBar {...bar} />
    </ThemeProvider>
  );
}
