import { setUser } from '@/account/user/slice';
import { store } from '@/core/store';
import { device } from '@/platform/device';
import {
  formatDate,
  formatDateFromNow,
  formatDateFromSeconds,
  formatDDMonthYYYY,
  formateRenewalDateOfMonth,
} from './dateTexts';

function speak({ os, device: ofDevice, profile }: Record<'os' | 'device' | 'profile', string>) {
  jest.replaceProperty(device, 'os', os as 'ios' | 'android');
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue([ofDevice]);
  store.dispatch(setUser({ profile: { ...store.getState().user.profile, languageCode: profile } }));
}

beforeEach(() => speak({ os: 'android', device: 'de', profile: 'en' }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  { os: 'android', device: 'de', profile: 'nl', text: '05 maart 2024' },
  { os: 'android', device: 'de', profile: 'NL', text: '05 maart 2024' },
  { os: 'android', device: 'de', profile: 'nl-NL', text: '05 March 2024' },
  { os: 'ios', device: 'de-AT', profile: 'nl', text: '05 März 2024' },
  { os: 'ios', device: 'it', profile: 'nl', text: '05 March 2024' },
])('$os: device $device, profile $profile', ({ text, ...languages }) => {
  speak(languages);
  expect(formatDate('2024-03-05')).toBe(text);
});

test.each([
  [new Date(2024, 2, 5), 'DD-MM-YYYY', '05-03-2024'],
  [new Date(2024, 2, 5).getTime(), 'MMM DD, YYYY', 'Mar 05, 2024'],
  [String(new Date(2024, 2, 5, 23, 59)), 'MMMM YYYY', 'March 2024'],
  ['2024-03-05', '[DD] YYYY[-]MM', 'DD 2024-03'],
  ['soon', undefined, 'Invalid date'],
])('%p in the pattern %p', (date, pattern, text) => {
  expect(formatDate(date, pattern)).toBe(text);
});

describe('on 30 April 2025', () => {
  const now = new Date(2025, 3, 30, 12);
  const seconds = (...date: [number, number, number]) => new Date(...date, 12).getTime() / 1000;

  beforeEach(() => {
    // Only the date: the store's own timers go on.
    jest.useFakeTimers({ now, doNotFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] });
  });

  test.each([
    [28, '28 April 2025'],
    [30, '30 April 2025'],
    [31, '30 April 2025'],
  ])('a renewal on day %i falls on %s', (day, text) => {
    expect(formateRenewalDateOfMonth(day)).toBe(text);
  });

  test.each([
    ['two days', seconds(2025, 3, 28), '2 days ago'],
    ['nearly two months', seconds(2025, 2, 1), '2 months ago'],
    ['two months', seconds(2025, 1, 28), '28 february 2025'],
    ['a date to come', seconds(2025, 4, 3), 'in 3 days'],
  ])('%s', (_name, time, text) => {
    expect(formatDateFromNow(time)).toBe(text);
  });

  test('no time at all is today', () => {
    expect(formatDateFromSeconds(0)).toBe('30 April 2025');
  });
});

test('only the first of a month gives way to another text', () => {
  expect(formatDDMonthYYYY('2024-03-01', 'from')).toBe('from March 2024');
  expect(formatDDMonthYYYY('2024-03-11', 'from')).toBe('11 March 2024');
});
