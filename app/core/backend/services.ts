import { buildConfig } from '@/platform/buildConfig';
import { monitoring } from '@/platform/watchers';

/** The base address of a service; a build that lacks it is reported, and the address is empty. */
const serviceBase =
  (key: string, reportedAs = key) =>
  (): string => {
    const base = buildConfig.get(key);
    if (!base) {
      const message = 'COULD NOT GET API PATH VALUE FROM CONFIG';
      monitoring.breadcrumb({ category: reportedAs, message, level: 'info' });
      monitoring.capture(new Error(message), 'error');
    }
    return base;
  };

export const FOTELLA_API_PATH = serviceBase('FOTELLA_API');
export const FOTELLA_ORDERS_PATH = serviceBase('FOTELLA_ORDERS');
export const FOTELLA_PAYMENTS_PATH = serviceBase('FOTELLA_PAYMENTS');
export const SUBSCRIPTIONS_API_V2_PATH = serviceBase('SUBSCRIPTIONS_API_V2', 'SUBSCRIPTIONS_API_V2_PATH');
export const PHOTOBOOKS_API_V2_PATH = serviceBase('PHOTOBOOKS_API_V2', 'PHOTOBOOKS_API_V2_PATH');
export const ENTITLEMENTS_API_V1_PATH = serviceBase('ENTITLEMENTS_API_V1', 'ENTITLEMENTS_API_V1_PATH');
