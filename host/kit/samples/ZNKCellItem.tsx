/*
 * Draws a cell in several arrangements of text, description and end parts, each kept as a set of
 * props under its label.
 */
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { R, ZNKCellItem } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * These are components, not elements, because the cell is given them by type. They stand outside
 * the render so that their identity does not change.
 */
const Start = () => <CheckIcon accentColor={R.color.uiGreenPrimary} />;
const End = () => <CloseIcon accentColor={R.color.uiRedPrimary} />;

export default function CellItemSamples() {
  const { title, line, paragraph } = sampleTexts();
  // The same mark is passed as Icon in one sample and as StartComponent in another, so both ways
  // of filling the start are seen.
  const samples = {
    'A text alone': { cellText: title },
    'With a description': { cellText: line, description: paragraph },
    'With parts at both ends': { cellText: title, Icon: Start, EndComponent: End },
    'With everything': {
      cellText: line,
      description: paragraph,
      StartComponent: Start,
      EndComponent: End,
    },
    'In the secondary colour': { cellText: title, isTextSecondary: true },
    Disabled: { cellText: title, description: line, disabled: true },
  };
  return Object.entries(samples).map(([label, cell]) => (
    <Sample key={label} label={label}>
      <ZNKCellItem {...cell} />
    </Sample>
  ));
}
