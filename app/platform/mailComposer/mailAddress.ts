import type { Mail } from './types';

export function mailAddress({ to, subject, body }: Mail): string {
  const fields = [
    subject !== undefined && `subject=${encodeURIComponent(subject)}`,
    `body=${encodeURIComponent(body)}`,
  ];
  return `mailto:${to}?${fields.filter(Boolean).join('&')}`;
}
