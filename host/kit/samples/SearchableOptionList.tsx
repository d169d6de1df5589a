/*
 * Opens a searchable airline list in a modal from a button that also reports the choice. A press
 * on a row toggles its code in `chosen`, and that one array feeds both the mark on each row and
 * the text of the button. `isOpen` is cleared by the back button and by the list's onClose, not by
 * choosing a row.
 */
import { useState } from 'react';
import { OptionRow } from '@/form-kit/inputs/OptionRow';
import { SearchableOptionList } from '@/form-kit/inputs/SearchableOptionList';
import { ZNKButton, ZNKModal } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { FormSample } from '../FormSample';

const airlines = [
  { label: 'Garuda Indonesia', code: 'GA' },
  { label: 'Lion Air', code: 'JT' },
  { label: 'Singapore Airlines', code: 'SQ' },
  { label: 'Thai Airways', code: 'TG' },
  { label: 'Vietnam Airlines', code: 'VN' },
];

/** Several options can be chosen, so the list stays open. */
export default function SearchableOptionListSamples() {
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState<string[]>([]);
  // Builds a new array instead of changing the old one, since React compares state by identity.
  // With ['GA', 'JT'], a press on GA gives ['JT'] and a second press gives ['JT', 'GA'], so the
  // button shows the order of choosing.
  const toggle = ({ code }: { code: string }) =>
    setChosen(chosen.includes(code) ? chosen.filter((other) => other !== code) : [...chosen, code]);
  return (
    <FormSample label="airlines, found by name and by code">
      <ZNKButton text={chosen.join(', ') || 'Open'} onPress={() => setIsOpen(true)} />
      <ZNKModal
        isVisible={isOpen}
        onBackButtonPress={() => setIsOpen(false)}
        style={{ margin: 0, justifyContent: 'flex-start', backgroundColor: '#FFFFFF' }}
      >
        <SearchableOptionList
          data={airlines}
          filterKeys={['label', 'code']}
          searchPlaceholderText={getText('ins_flight_delay_airline_page_title')}
          renderItem={({ label, code }) => (
            <OptionRow label={label} isChosen={chosen.includes(code)} />
          )}
          onItemPress={toggle}
          onClose={() => setIsOpen(false)}
        />
      </ZNKModal>
    </FormSample>
  );
}
