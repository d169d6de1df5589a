import { useState } from 'react';
import { FieldChevron } from '@/form-kit/inputs/FieldChevron';
import { FieldRow } from '@/form-kit/inputs/FieldRow';
import { FullScreenList } from '@/form-kit/inputs/FullScreenList';
import { PressableField } from '@/form-kit/inputs/PressableField';
import { convertStringNumbersToObject } from '@/insurance/product-form/fields/convertStringNumbersToObject';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { type Airport, getAirportName, InputHeaderList } from './InputHeaderList';

interface AirportSelectInputProps extends Pick<FieldTypeProps<'AIRPORT'>, 'isEnabled' | 'style'> {
  label: string;
  /** The code of an airport. */
  value?: string | null;
  onChange?: (code: string) => void;
  error?: string;
}

/** Opens the list of airports. Only of one that was picked here the name is known. */
export function AirportSelectInput({
  label,
  value,
  onChange,
  error,
  isEnabled,
  style,
}: AirportSelectInputProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [picked, setPicked] = useState<Airport>();
  const close = () => setIsOpen(false);
  return (
    <FieldRow style={convertStringNumbersToObject(style)}>
      <PressableField
        label={label}
        value={picked && picked.code === value ? getAirportName(picked) : (value ?? '')}
        error={error}
        disabled={!isEnabled}
        renderAccessory={() => <FieldChevron isDisabled={!isEnabled} />}
        onPress={() => setIsOpen(true)}
      />
      <FullScreenList isVisible={isOpen} onClose={close}>
        <InputHeaderList
          onClose={close}
          onItemPress={(airport) => {
            close();
            setPicked(airport);
            onChange?.(airport.code);
          }}
        />
      </FullScreenList>
    </FieldRow>
  );
}
