import '@/core/store';
import { passwordErrors } from './passwordErrors';

test.each([
  ['', 'secret2', 'secret2', { password: 'Password is required!' }],
  ['short', 'secret2', 'secret2', { password: 'Password must have at least 6 characters!' }],
  ['secret1', 'secret2', 'secret3', { newPassword2: 'Password does not match!' }],
  [
    'secret1',
    'short',
    'short',
    {
      newPassword: 'New password must have at least 6 characters!',
      newPassword2: 'New password must have at least 6 characters!',
    },
  ],
  ['secret1', 'secret2', 'secret2', {}],
])('"%s", "%s" and "%s"', (password, newPassword, newPassword2, errors) => {
  expect(passwordErrors({ password, newPassword, newPassword2 })).toEqual(errors);
});
