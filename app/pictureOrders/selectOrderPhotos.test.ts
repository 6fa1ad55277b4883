import { datesOfOrder } from './selectOrderPhotos';

test.each([
  ['its month goes on', new Date(2026, 1, 20), { startDate: '20-01-2026', endDate: '21-02-2026' }],
  ['its last day ends', new Date(2026, 1, 28, 23, 59), { startDate: '28-01-2026', endDate: '01-03-2026' }],
  ['its month is over', new Date(2026, 2, 1), { startDate: '01-02-2026', endDate: '28-02-2026' }],
])('an order asks for these photos when %s', (_, now, dates) => {
  expect(datesOfOrder(new Date(2026, 1, 3, 15).getTime(), now)).toEqual(dates);
});
