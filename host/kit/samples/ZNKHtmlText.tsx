/*
 * Feeds small pieces of HTML, built from the sample texts, to the HTML text component: headings,
 * inline styles, lists, custom styles and a line limit.
 */
import { ZNKHtmlText } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function HtmlTextSamples() {
  const { word, title, line, paragraph } = sampleTexts();
  // Builds one string from `<h1>` to `<h4>`, joined without a separator so that no stray text
  // lands between the headings.
  const headings = [1, 2, 3, 4].map((level) => `<h${level}>${title}</h${level}>`).join('');
  // Used by two samples: one passes a link handler that does nothing, the other restyles `a` and
  // the made-up `price` tag.
  const link = `<a href="quorvanta://terms">${word}</a>`;
  return (
    <>
      <Sample label="Headings">
        <ZNKHtmlText htmlText={headings} />
      </Sample>
      <Sample label="Bold, italic and a link">
        <ZNKHtmlText
          htmlText={`<b>${title}</b>: ${paragraph} <i>${line}</i> ${link}`}
          onLinkPress={() => {}}
        />
      </Sample>
      <Sample label="Lists">
        <ZNKHtmlText
          htmlText={`<ul><li>${line}</li><li>${paragraph}</li></ul><ol><li>${line}</li></ol>`}
        />
      </Sample>
      <Sample label="Styles of its own">
        <ZNKHtmlText
          htmlText={`<price>${title}</price> ${link}`}
          htmlStyles={{ price: { fontSize: 20, lineHeight: 28 }, a: { color: '#E7090E' } }}
        />
      </Sample>
      <Sample label="Cut after two lines">
        <ZNKHtmlText htmlText={`${paragraph} ${paragraph}`} numberOfLines={2} />
      </Sample>
    </>
  );
}
