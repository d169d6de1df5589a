/*
 * Shows the dropdown list by itself and under a field. By itself it is fixed, with value 2
 * selected among items that carry different extras. Under the field it is opened, dismissed and
 * chosen from through state held in one component.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { KZDropdown, KZInputField } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const countries = ['Indonesia', 'Malaysia', 'Thailand', 'Vietnam', 'Singapore', 'Japan'].map(
  (label) => ({ label }),
);

/**
 * Joins field and list: the field toggles the list, and a choice or a dismissal closes it. The
 * chosen country is kept here and passed back to both.
 */
function FieldWithList() {
  const [isOpen, setIsOpen] = useState(false);
  const [country, setCountry] = useState('Thailand');
  return (
    <View>
      <KZInputField
        variant="DROPDOWN"
        label={sampleTexts().word}
        value={country}
        onDropdownToggle={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View>
          <KZDropdown
            items={countries}
            selectedItem={country}
            onDismiss={() => setIsOpen(false)}
            onItemSelect={({ value }) => {
              // Closing takes the list out of the tree, so the next opening mounts a new one.
              setCountry(value);
              setIsOpen(false);
            }}
          />
        </View>
      )}
    </View>
  );
}

export default function DropdownSamples() {
  const { word, title, line } = sampleTexts();
  return (
    <>
      <Sample label="everything that an item can have">
        <View style={{ height: 240 }}>
          <KZDropdown
            selectedItem={2}
            items={[
              { value: 1, label: title, description: line, LeadingIcon: CalendarIcon },
              { value: 2, label: title, TrailingIcon: CheckIcon, trailingText: word },
              { value: 3, label: line },
            ]}
          />
        </View>
      </Sample>
      <Sample label="under a field">
        <View style={{ height: 300 }}>
          <FieldWithList />
        </View>
      </Sample>
    </>
  );
}
