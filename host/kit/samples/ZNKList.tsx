/*
 * Shows a list with its default type, as unordered and in small secondary text. All three take the
 * same array, so any difference comes from the props.
 */
import { ZNKList } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function ListSamples() {
  const { word, line, paragraph } = sampleTexts();
  const list = [word, paragraph, line];
  return (
    <>
      <Sample label="ordered">
        <ZNKList list={list} />
      </Sample>
      <Sample label="unordered">
        <ZNKList list={list} type="unordered" />
      </Sample>
      <Sample label="small">
        <ZNKList list={list} textVariant="ui-tiny" textInk="secondary" />
      </Sample>
    </>
  );
}
