import type buildKeys from '../app/platform/buildConfig/keys.json';
import type siteSettings from '../app/translations/settings.json';
import { version } from '../package.json';

export const variants = ['debug', 'prod'] as const;
export type Variant = (typeof variants)[number];

interface Facts {
  /** The address that the page was asked at: everything else lies below it. */
  origin: string;
  variant: Variant;
  cryptoSecret: string;
  test: boolean;
}

/** Outside services that are only recorded get a name in place of a key. */
export const buildConfig = ({
  origin,
  variant,
  cryptoSecret,
  test,
}: Facts): Record<keyof typeof buildKeys, string> & Partial<Record<keyof typeof siteSettings, string>> => ({
  APP_VERSION: version,
  APP_BUILD: '1',
  APP_ID: '',
  FOTELLA_VARIANT: variant,
  TEST_DEVICE: String(test),

  CLOUD_URL: `${origin}/cloud`,
  FOTELLA_API: `${origin}/api`,
  FOTELLA_ORDERS: `${origin}/orders`,
  FOTELLA_PAYMENTS: `${origin}/payments`,
  SUBSCRIPTIONS_API_V2: `${origin}/subscriptions`,
  PHOTOBOOKS_API_V2: `${origin}/photobooks`,
  ENTITLEMENTS_API_V1: `${origin}/entitlements`,
  CRYPTO_SECRET: cryptoSecret,

  SITE: `${origin}/site`,
  DUTCH_SITE: `${origin}/site`,
  FRENCH_SITE: `${origin}/site`,
  HELP_DESK: `${origin}/site/help`,
  WEB_APP: `${origin}/site/app`,
  DEV_WEB_APP: `${origin}/site/app`,
  WEB_EDITOR: `${origin}/site/editor`,
  CHECKOUT_URL: `${origin}/site/checkout`,
  INBOX_SHARE_URL: `${origin}/site/share`,
  SHARE_LINK: `${origin}/site/share`,
  APP_LINK_HOSTS: 'fotella.test',
  STORY_ENGINE_VERSION: '1',

  ADJUST_APP_TOKEN: 'local',
  ADJUST_LINK_BASE: 'https://go.fotella.test',
  CUSTOMERIO_API: `${origin}/messaging`,
  CUSTOMERIO_APIKEY: 'local',
  CUSTOMERIO_CLICK_DOMAINS: 'click.fotella.test',
  CUSTOMERIO_ORGANIZATION_ID: 'local',
  CUSTOMERIO_SITEID_FOTELLA: 'local',
  FIREBASE_GOOGLE_WEB_CLIENT_ID: 'local',
  GOOGLE_IOS_CLIENT_ID: '',
  GOOGLE_PLACES_API_KEY: 'local',
  GOOGLE_SERVICES_FILE: '',
  REAMAZE_API_URL: `${origin}/desk`,
  REAMAZE_FEEDBACK_CHANNEL_ID: 'feedback',
  REAMAZE_QUESTION_CHANNEL_ID: 'questions',
  SENTRY_PROJECT_CONFIG_URL: 'local',
  UXCAM_API_KEY: 'local',
});
