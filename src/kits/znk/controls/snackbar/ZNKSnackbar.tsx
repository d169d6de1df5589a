import { useWarningAtMount } from '../useWarningAtMount';
import { SnackbarV1, type SnackbarV1Props } from './SnackbarV1';
import { SnackbarV2, type SnackbarV2Props } from './SnackbarV2';

type ZNKSnackbarProps = SnackbarV1Props & SnackbarV2Props & { version?: 1 | 2 };

export function ZNKSnackbar({ version = 2, ...look }: ZNKSnackbarProps) {
  useWarningAtMount(
    version === 1 &&
      'Snackbar V1 is not a part of Orvella UI. We recommend you to use Snackbar V2 instead.',
  );
  return version === 1 ? <SnackbarV1 {...look} /> : <SnackbarV2 {...look} />;
}
