import { getCountriesFailedAction } from '@/account/countries/slice';
import { startUserLoad, userError } from '@/account/user/slice';
import { ServiceError } from '@/core/backend/ServiceError';
import { eventLog } from '@/platform/watchers/eventLog';
import { store } from '.';

test('failures leave a trail, and nothing else does', () => {
  eventLog.clear();
  store.dispatch(startUserLoad());
  store.dispatch(userError(new ServiceError({ status: 409, headers: {}, data: 'This address is taken.' })));
  store.dispatch(getCountriesFailedAction('No countries'));
  expect(eventLog.entries().map(({ data }) => data)).toMatchObject([
    { category: '@f-app/user/ERROR', message: 'ServiceError 409: This address is taken.' },
    { category: '@f-app/countries/COUNTRIES_LOAD_FAILED', message: 'No countries' },
  ]);
});
