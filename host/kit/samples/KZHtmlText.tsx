/*
 * Draws markup built from the sample texts, once in full with headings, a link and a list, and
 * once as a paragraph limited to two lines.
 */
import { KZHtmlText } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function HtmlTextSamples() {
  const { word, title, line, paragraph } = sampleTexts();
  const markup = `<h1>${title}</h1><h3>${title}</h3><p>${paragraph} <a href="quorvanta://help">${word}</a></p><ul><li>${line}</li><li>${word}</li></ul>`;
  return (
    <>
      <Sample label="headings, a paragraph with a link, a list">
        <KZHtmlText htmlText={markup} />
      </Sample>
      <Sample label="cut after two lines">
        <KZHtmlText htmlText={`<p>${paragraph}</p>`} numberOfLines={2} />
      </Sample>
    </>
  );
}
