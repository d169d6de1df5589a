import { useLayoutEffect, useState } from 'react';
import { ZNKInputField } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';

interface DestinationSearchBoxProps {
  query: string;
  onQueryChange: (query: string) => void;
  autoFocus?: boolean;
}

const removeExtraBlanks = (text: string) => text.trimStart().replace(/\s{2,}/g, ' ');

/** Takes the name of a place, without blanks that say nothing. */
export function DestinationSearchBox({
  query,
  onQueryChange,
  autoFocus,
}: DestinationSearchBoxProps) {
  const [text, setText] = useState(query);
  // The field keeps what was typed until it is given something else.
  useLayoutEffect(() => setText(removeExtraBlanks(text)), [text]);

  return (
    <ZNKInputField
      variant={ZNKInputField.VARIANT_STANDARD}
      value={text}
      placeholder={getText('vacation_region_destination_modal_search_placeholder')}
      accessibilityLabel={getText('vacation_region_destination_modal_search_placeholder')}
      returnKeyType="search"
      autoFocus={autoFocus}
      onChangeText={(typed) => {
        setText(typed);
        onQueryChange(removeExtraBlanks(typed));
      }}
    />
  );
}
