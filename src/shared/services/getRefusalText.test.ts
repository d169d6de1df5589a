import { getRefusalText } from './getRefusalText';

const general = 'Something went wrong, please try again!';
const offline = 'Please check your internet connection and try again';
const refused = (data?: object) => ({ response: { status: 400, data } });

test.each`
  refusal                                                     | text
  ${{ status: 'INVALID', errorMessage: 'Too many days' }}     | ${'Too many days'}
  ${{ status: 'ERROR', errorMessage: ' ', message: 'Later' }} | ${'Later'}
  ${{ status: 'INVALID' }}                                    | ${general}
  ${undefined}                                                | ${general}
  ${refused({ userErrorMessage: 'Sold out' })}                | ${'Sold out'}
  ${refused({ errorMessage: 'NullPointerException' })}        | ${general}
  ${refused()}                                                | ${general}
  ${new Error('Request failed with status code 500')}         | ${offline}
`('a customer reads "$text" of $refusal', ({ refusal, text }) => {
  expect(getRefusalText(refusal, 'ins_general_error', 'ins_form_connection_error_message')).toBe(
    text,
  );
});
