import { device } from '@/platform/device';
import { formatBytes } from './byteSize';
import { deviceCountry } from './deviceCountry';

afterEach(() => jest.restoreAllMocks());

test.each([
  [0, undefined, '0 Bytes'],
  ['', undefined, '0 Bytes'],
  [1023, undefined, '1023 Bytes'],
  [1536, undefined, '1.5 KiB'],
  [1536, 0, '2 KiB'],
  [1048575, undefined, '1024 KiB'],
  [1048576, -1, '1 MiB'],
])('%p bytes with %p decimals are %s', (bytes, decimals, text) => {
  expect(formatBytes(bytes, decimals)).toBe(text);
});

test.each(['ios', 'android'] as const)('reads the country of the device on %s', async (os) => {
  jest.replaceProperty(device, 'os', os);
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(['fr-BE']);
  expect(await deviceCountry.getCountryCode()).toEqual({ code: 'BE' });
});
