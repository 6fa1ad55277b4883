import { mailAddress } from './mailAddress';

test('typed texts stay whole in the address', () => {
  expect(mailAddress({ to: 'help@fotella.test', subject: 'Order 7 & 8?', body: '' })).toBe(
    'mailto:help@fotella.test?subject=Order%207%20%26%208%3F&body=',
  );
});
