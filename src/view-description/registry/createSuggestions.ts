import type { AutofillController } from '@/platform/viewDescription/types';
import { vintrelEventNotifier } from '@/shared/embedded/vintrelEventNotifier';

type Config = Parameters<AutofillController['show']>[0];

/** Has the host show the suggestions for a field, and hands the chosen one to the form. */
export function createSuggestions(rootTag: number) {
  let shown: Config | undefined;
  const notify = (interactionType: string, payload?: object) =>
    vintrelEventNotifier.onNotify(rootTag, null, interactionType, payload);

  return {
    show(config: Config, initialKeyword?: unknown): void {
      shown = config;
      notify('autofill.show', { autoFillList: JSON.stringify(config.data), initialKeyword });
    },
    close(): void {
      notify('autofill.close');
      shown = undefined;
    },
    setKeyword(value: unknown): void {
      notify('autofill.setKeyword', { value });
    },
    onItemPress(item: object): void {
      shown?.onItemPress(item as never);
    },
  };
}

export type Suggestions = ReturnType<typeof createSuggestions>;
