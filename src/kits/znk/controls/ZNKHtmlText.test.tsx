import { callsTo } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import type { MarkupNodeRenderer } from '@/kits/common/markup/MarkupView';
import { ZNKHtmlText } from './ZNKHtmlText';

type Drawn = { type: string; children: (Drawn | string)[] | null } | string;

const wordsOf = (drawn: Drawn): string =>
  typeof drawn === 'string' ? drawn : (drawn.children ?? []).map(wordsOf).join('');

/** What stands on lines of its own, top to bottom. */
function linesOf(drawn: Drawn | Drawn[] | null): string[] {
  if (!drawn || typeof drawn === 'string') return [];
  if (Array.isArray(drawn)) return drawn.flatMap(linesOf);
  return drawn.type === 'Text' ? [wordsOf(drawn)] : linesOf(drawn.children);
}

test.each`
  markup                                                                | lines
  ${'Fly <b>today</b>, &lt;pay&gt; later &amp; &#39;rest&#x27;'}        | ${["Fly today, <pay> later & 'rest'"]}
  ${'one<br/>two<BR>three'}                                             | ${['one\ntwo\nthree']}
  ${'<p>one</p>\n  <p>two <b>big</b> <i>steps</i></p>'}                 | ${['one', 'two big steps']}
  ${'before <b>it</b><p>inside</p>after'}                               | ${['before it', 'inside', 'after']}
  ${'<ul>\n<li>tea</li>\n<li>milk<ol><li>cold<li>hot</ol></li>\n</ul>'} | ${['•', 'tea', '•', 'milk', '1.', 'cold', '2.', 'hot']}
  ${'<wrapper><red>hot</red> tea</wrapper>'}                            | ${['hot tea']}
  ${'a <b>b <i>c</b> d</i> </u>e'}                                      | ${['a b c d e']}
  ${'1 < 2 <3 and <b'}                                                  | ${['1 < 2 <3 and <b']}
  ${'<style>p{}</style>seen<!-- not --><script>run("<p>")</script>'}    | ${['seen']}
  ${null}                                                               | ${[]}
`('$markup reads $lines', ({ markup, lines }) => {
  render(<ZNKHtmlText htmlText={markup} addLineBreaks={false} />);
  expect(linesOf(screen.toJSON() as Drawn)).toEqual(lines);
});

test('a link has the kit’s weight and the caller’s colour, and opens unless the caller does that', () => {
  const onLinkPress = jest.fn();
  const { rerender } = render(
    <ZNKHtmlText
      htmlText={'<p>Read <a href="quorvanta://terms?a=1&amp;b=2">the terms</a></p>'}
      htmlStyles={{ a: { color: 'green' }, p: { marginTop: 4 } }}
      style={{ fontSize: 12 }}
      onLinkPress={onLinkPress}
    />,
  );
  const link = screen.getByRole('link', { name: 'the terms' });
  expect(link).toHaveStyle({ color: 'green', fontWeight: '600' });
  expect(screen.getByText('Read the terms')).toHaveStyle({
    color: '#03121A',
    fontWeight: '400',
    textAlign: 'left',
    fontSize: 12,
    marginTop: 4,
  });
  fireEvent.press(link);
  expect(onLinkPress.mock.calls).toEqual([['quorvanta://terms?a=1&b=2']]);

  for (const target of ['quorvanta://terms', 'javascript:alert(1)']) {
    rerender(<ZNKHtmlText htmlText={`<a href="${target}">the terms</a>`} />);
    fireEvent.press(screen.getByRole('link'));
  }
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://terms']]);
});

test('a wrapper that a caller invents aligns its text', () => {
  render(
    <ZNKHtmlText
      htmlText="<text>How <b>was</b> it?</text>"
      htmlStyles={{ text: { textAlign: 'center' } }}
    />,
  );
  expect(screen.getByText('How was it?')).toHaveStyle({ textAlign: 'center', fontWeight: '400' });
});

test('a line limit holds for the whole output', () => {
  const { rerender } = render(<ZNKHtmlText htmlText="<p>one</p><p>two</p>" numberOfLines={2} />);
  expect(screen.getByText('one two').props.numberOfLines).toBe(2);

  rerender(<ZNKHtmlText htmlText="<p>one</p><p>two</p>" numberOfLines={0} />);
  expect(screen.getByText('two').props.numberOfLines).toBeUndefined();
});

test('a caller draws the nodes that it wants to draw', () => {
  const renderNode: MarkupNodeRenderer = (node, index, siblings, parent, drawContent) => {
    if (node.type === 'text') return parent?.name === 'font' ? node.data.toUpperCase() : undefined;
    if (node.name === 'font') {
      return <Text style={{ color: node.attribs.color }}>{drawContent(node.children)}</Text>;
    }
    if (node.name !== 'li') return undefined;
    return (
      <View>
        <Text>{`${index + 1} of ${siblings.length}`}</Text>
        <Text>{drawContent(node.children)}</Text>
      </View>
    );
  };
  render(
    <ZNKHtmlText
      htmlText={'<p><font color=#00a651>Fast</font> help</p><ol>\n<li>ask</li>\n<li>rest</li></ol>'}
      addLineBreaks={false}
      renderNode={renderNode}
    />,
  );
  expect(screen.getByText('FAST')).toHaveStyle({ color: '#00a651' });
  expect(linesOf(screen.toJSON() as Drawn)).toEqual([
    'FAST help',
    '1 of 2',
    'ask',
    '2 of 2',
    'rest',
  ]);
});
