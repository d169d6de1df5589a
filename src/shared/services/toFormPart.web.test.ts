import { toFormPart } from './toFormPart.web';

test('a browser sends the file itself', async () => {
  const uri = 'data:image/png;base64,aGVsbG8=';
  const file = (await toFormPart({ uri, type: 'image/png', name: 'ticket.png' })) as File;
  expect(file).toMatchObject({ name: 'ticket.png', type: 'image/png' });
  expect(Buffer.from(await file.arrayBuffer()).toString()).toBe('hello');
});
