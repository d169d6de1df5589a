import { createComponentMap } from '@/platform/viewDescription/createComponentMap';
import { AppComponentMap } from '@/view-description/appComponentMap';

/** The components of the descriptions on pages of places. */
export const VacationVDComponentMap = createComponentMap(
  {
    FullScreenModal: () => require('./DescribedFullScreenModal').DescribedFullScreenModal,
    ShareButton: () => require('./DescribedShareButton').DescribedShareButton,
  },
  AppComponentMap,
);
