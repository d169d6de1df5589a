/*
 * Gives one set of choices to two groups, one plain and one with multipleValue in a single row.
 */
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { KZButtonGroup } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function ButtonGroupSamples() {
  const { word, title, line } = sampleTexts();
  // Values are the indexes, so initialValues picks the second item. Index 0 gets no icons: the
  // condition is false, and spreading false adds nothing.
  const group = {
    items: [word, title, line].map((label, index) => ({
      value: index,
      label,
      ...(index > 0 && { TrailingIcon: PlusIcon, ActiveTrailingIcon: CheckIcon }),
    })),
    initialValues: [1],
    onChange: () => {},
  };
  return (
    <>
      <Sample label="one, wrapping">
        <KZButtonGroup {...group} />
      </Sample>
      <Sample label="several, in one row">
        <KZButtonGroup {...group} multipleValue singleRow />
      </Sample>
    </>
  );
}
