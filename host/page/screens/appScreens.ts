import type { AppScreen } from './AppScreen';
import { showButton } from './showButton';
import { showDescription } from './showDescription';
import { showForm } from './showForm';
import { showSuggestions } from './showSuggestions';

/** How the application shows the roots that are a part of its own screens. Each gives the tag of its root. */
export const appScreens: Record<string, (screen: AppScreen) => number> = {
  VNTAViewDescription: showDescription,
  ZNKButton: showButton,
  ZNKViewDescription: showForm,
  ZNKAutofillList: showSuggestions,
};
