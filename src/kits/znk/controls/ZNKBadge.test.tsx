import { drawnStyles } from '@host/testing/drawnStyles';
import { render, screen } from '@testing-library/react-native';
import { ZNKBadge } from './ZNKBadge';

test.each`
  label              | titleCase    | shown
  ${'on  HOLD now'}  | ${undefined} | ${'On Hold Now'}
  ${'ACTIVE POLICY'} | ${false}     | ${'ACTIVE POLICY'}
  ${3}               | ${undefined} | ${'3'}
`('$label is written as $shown', ({ label, titleCase, shown }) => {
  render(<ZNKBadge variant="INFO" label={label} titleCase={titleCase} />);
  expect(screen.getByText(shown)).toHaveStyle({ color: '#FFFFFF', fontSize: 12 });
});

test.each`
  props                                               | box              | notches
  ${{ variant: ZNKBadge.POSITIVE }}                   | ${'#05A569'}     | ${1}
  ${{ variant: ZNKBadge.OUTLINE_BLACK }}              | ${'transparent'} | ${0}
  ${{ variant: 'SOMETHING_NEW' }}                     | ${'#F2F3F3'}     | ${1}
  ${{ type: ZNKBadge.NEGATIVE, variant: 'POSITIVE' }} | ${'#EC3A3E'}     | ${1}
`('a ribbon of $props', ({ props, box, notches }) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  render(<ZNKBadge label="Paid" shape="RIBBON" {...props} />);
  const looks = drawnStyles();
  expect(looks.filter(({ backgroundColor }) => backgroundColor === box)).toHaveLength(1);
  expect(looks.filter(({ borderTopColor }) => borderTopColor === box)).toHaveLength(notches);
  expect(warn).toHaveBeenCalledTimes(props.type ? 1 : 0);
});
