/*
 * Draws the same three steps in each colour variant with the default marker, then once more with
 * numbers and the left-hand texts enabled. Every stepper has index 1 active, so one step lies
 * before the active one and one after it.
 */
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { KZButton, KZProgressStepperVertical } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const noAction = () => {};

export default function ProgressStepperSamples() {
  const { word, title, line, paragraph } = sampleTexts();
  // Each step exercises a different right side: plain texts, a long label with an icon, and a
  // custom component below the texts. The left texts are passed everywhere, but only the last
  // sample sets `enableLeftContent`.
  const steps = [
    { left: { title: '12:30', label: '1 Jan' }, right: { title, label: line } },
    {
      left: { title: '14:25', label: '1 Jan' },
      right: { title, label: paragraph, Icon: CalendarIcon },
    },
    {
      left: { title: '18:00', label: '2 Jan' },
      right: {
        title,
        label: line,
        CustomComponent: <KZButton label={word} onPress={noAction} />,
      },
    },
  ];
  return (
    <>
      {['GREY', 'BLUE', 'YELLOW', 'RED', 'GREEN'].map((colorVariant) => (
        <Sample key={colorVariant} label={`${colorVariant}, with dots`}>
          <KZProgressStepperVertical
            steps={steps}
            activeStepIndex={1}
            colorVariant={colorVariant}
          />
        </Sample>
      ))}
      <Sample label="with numbers and texts on the left">
        <KZProgressStepperVertical
          steps={steps}
          activeStepIndex={1}
          colorVariant="BLUE"
          markerType="NUMBER"
          enableLeftContent
        />
      </Sample>
    </>
  );
}
