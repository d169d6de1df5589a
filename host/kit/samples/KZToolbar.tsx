/*
 * Draws the toolbar item twice with the same label and icon, active first and then inactive, so
 * that only this state differs.
 */
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { KZToolbar } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function ToolbarSamples() {
  return [true, false].map((isActive) => (
    <Sample key={String(isActive)} label={isActive ? 'active' : 'inactive'}>
      <KZToolbar label={sampleTexts().word} Icon={CheckIcon} isActive={isActive} />
    </Sample>
  ));
}
