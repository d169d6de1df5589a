/*
 * Draws the stepper with default limits, with a larger interval, with an error and disabled. All
 * of them are controlled by one state value, so a change made in one shows in the others.
 */
import { useState } from 'react';
import { KZNumberStepper } from '@/kits/kz';
import { Sample } from '../Sample';

export default function NumberStepperSamples() {
  const [value, setValue] = useState(1);
  const stepper = { value, onChange: setValue };
  return (
    <>
      <Sample label="from 0 to 999">
        <KZNumberStepper {...stepper} />
      </Sample>
      <Sample label="in steps of 10">
        <KZNumberStepper {...stepper} interval={10} />
      </Sample>
      <Sample label="an error">
        <KZNumberStepper {...stepper} error />
      </Sample>
      <Sample label="disabled">
        <KZNumberStepper {...stepper} disabled />
      </Sample>
    </>
  );
}
