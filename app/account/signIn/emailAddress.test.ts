import { isEmailAddress } from './emailAddress';

test.each([
  ['Sophie.Taylor@Example.COM', true],
  ['a+b@mail.example.co.uk', true],
  ['"sophie taylor"@example.com', true],
  ['sophie@[192.168.0.1]', true],
  ['sophie@example.c', false],
  ['sophie..taylor@example.com', false],
  ['sophie@example', false],
  ['sophie@@example.com', false],
  ['sophie taylor@example.com', false],
  ['', false],
])('"%s" is an e-mail address: %s', (text, expected) => {
  expect(isEmailAddress(text)).toBe(expected);
});
