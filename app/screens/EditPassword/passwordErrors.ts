import { SHORTEST_PASSWORD } from '@/account/signIn/emailAccount';
import { translate } from '@/core/texts/translate';

export interface Passwords {
  password: string;
  newPassword: string;
  newPassword2: string;
}

export type PasswordErrors = Partial<Passwords>;

const text = (name: string) => translate(`app_screens:EditPassword_${name}`);

function lengthError(password: string, texts: 'pass' | 'newPass'): string | undefined {
  if (!password) return text(`${texts}Required`);
  if (password.length < SHORTEST_PASSWORD) return text(`${texts}ErrorCharacters`);
}

/** What is wrong with each field, in words. */
export function passwordErrors({ password, newPassword, newPassword2 }: Passwords): PasswordErrors {
  const errors = {
    password: lengthError(password, 'pass'),
    newPassword: lengthError(newPassword, 'newPass'),
    newPassword2:
      newPassword2 === newPassword ? lengthError(newPassword2, 'newPass') : text('passErrorMatch'),
  };
  return Object.fromEntries(Object.entries(errors).filter(([, error]) => error));
}
