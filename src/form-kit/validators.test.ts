import { validators } from './validators';

const { required, requiredArray, minSelected, maxSelected, phoneNumber, regex } = validators;

test.each<
  [rule: string, check: (value: never) => string | undefined, right: unknown[], wrong: unknown[]]
>([
  ['required', required, [0, 'a', { id: 1 }, [0]], [undefined, null, false, '', ' \u200b\n', []]],
  ['requiredArray', requiredArray, [{ hour: 0 }, [1], false], [undefined, null, []]],
  ['minLength', validators.minLength(3), ['abc', '', undefined], ['ab']],
  ['maxLength', validators.maxLength(3), ['abc', undefined], ['abcd']],
  ['exactLength', validators.exactLength(3), ['abc'], ['ab', 'abcd']],
  ['email', validators.email, ['ayu.lestari+a@mail.co.id'], ['ayu', 'ayu@mail', 'a b@mail.com']],
  ['numberOnly', validators.numberOnly, ['007', 7], ['7.5', '-1', '７']],
  ['alphabeticOnly', validators.alphabeticOnly, ['Nguyễn Văn Ánh'], ['Ayu2', "O'Neil"]],
  ['alphanumericOnly', validators.alphanumericOnly, ['C1234567'], ['C 12', 'C-12']],
  ['regex', regex('^[A-Z]{2}$', 'Two capitals'), ['ID'], ['IDN', 'id']],
  ['a broken regex', regex('([', 'Never'), ['anything'], []],
  ['minSelected', minSelected(2), [[1, 2]], [[1], undefined]],
  ['maxSelected', maxSelected(1), [[1], undefined], [[1, 2]]],
  ['phoneNumber', phoneNumber, ['81234567890'], ['', '12', '+62812345678', '0812-3456']],
])('%s', (_rule, check, right, wrong) => {
  for (const value of right) expect(check(value as never)).toBeUndefined();
  for (const value of wrong) expect(check(value as never)).toEqual(expect.any(String));
});
