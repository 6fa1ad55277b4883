import { readdirSync, readFileSync } from 'node:fs';
import { tables } from '.';
import { settings } from './settings';
import type { TranslationNode, TranslationTable } from './types';

/** All texts below a node by their path. */
function textsOf(node: TranslationNode | TranslationTable, path = ''): Map<string, string> {
  if (typeof node === 'string') return new Map([[path, node]]);
  const below = Object.entries(node ?? {});
  return new Map(below.flatMap(([name, child]) => [...textsOf(child, path ? `${path}.${name}` : name)]));
}

const namesIn = (text = '') =>
  [...new Set([...text.matchAll(/\{\{\s*(.+?)\s*\}\}/g)].map(([, name]) => name))].sort().join();

const texts = Object.entries(tables).map(([language, table]) => ({ language, texts: textsOf(table) }));
const english = textsOf(tables.en);

// How many texts each namespace holds in "en" and in "en-EU".
const catalogue: Record<string, [number, number]> = {
  common: [30, 10],
  app_common: [104, 15],
  app_navigation: [9, 9],
  app_stories: [166, 7],
  app_menu: [83, 69],
  app_onboarding: [71, 26],
  app_servicedesk: [37, 37],
  app_completeorder: [8, 4],
  app_screens: [482, 165],
  links: [34, 16],
  'web-app': [365, 134],
  'share-app': [33, 2],
  app_notifications: [13, 13],
  app_error: [39, 15],
  shop: [364, 282],
  widgets: [1, 1],
  plan_selection: [58, 34],
  app_payment: [23, 23],
  app_alerts: [34, 27],
  story_templates: [14, 1],
  app_modals: [46, 46],
  app_components: [54, 43],
  app_orderFeedback: [19, 19],
  app_sizeSelection: [5, 5],
  photo_sets: [17, 17],
  app_inbox: [13, 13],
  app_banners: [7, 7],
  app_prints: [6, 6],
  app_appOnboardingUpdates: [26, 7],
  app_momentSelector: [1, 1],
  app_goalOnboarding: [5, 5],
  app_storyFeedback: [12, 12],
  kdl_programme: [12, 12],
  app_iOSNotificationOnboarding: [0, 0],
  app_onboarding_v2: [39, 39],
  app_photobooks: [157, 157],
  app_photobooks_information: [44, 44],
  app_photomyne: [12, 12],
  app_manageSubscription: [117, 117],
  app_HomePage: [18, 18],
  app_SubscriptionPlans: [31, 31],
  app_GiftRedemption: [47, 47],
  app_smartsupport: [78, 78],
  products: [148, 122],
};

test('each namespace holds the texts of the catalogue', () => {
  const count = (table: TranslationTable, namespace: string) => textsOf(table[namespace] ?? {}).size;
  const counts = Object.keys(tables.en).map((name) => [
    name,
    [count(tables.en, name), count(tables['en-EU'], name)],
  ]);
  expect(Object.fromEntries(counts)).toEqual(catalogue);
});

test('the European English table differs from the English one in 111 texts', () => {
  const other = [...textsOf(tables['en-EU'])].filter(
    ([key, text]) => english.has(key) && english.get(key) !== text,
  );
  expect(other).toHaveLength(111);
});

describe.each(texts.filter((table) => table.texts.size > 0))('$language', ({ texts }) => {
  test('knows no keys that English lacks, but for three', () => {
    const own = [
      'app_common.forgot_password.checkEmail.label',
      'web-app.SmartSupport.order_in_progress_res',
      'web-app.Shop.checkout.yourorder.text',
    ];
    expect([...texts.keys()].filter((key) => !english.has(key) && !own.includes(key))).toEqual([]);
  });

  test('names the values that English names', () => {
    const leavesValueOut = ['app_photobooks_information.Prices.body'];
    const differing = [...texts].filter(
      ([key, text]) => english.has(key) && namesIn(text) !== namesIn(english.get(key)),
    );
    expect(differing.map(([key]) => key).filter((key) => !leavesValueOut.includes(key))).toEqual([]);
  });

  test('has no empty text and no setting without a value', () => {
    const unset = [...texts].filter(
      ([, text]) => !text || [...text.matchAll(/%([A-Z_]+)%/g)].some(([, name]) => !settings[name ?? '']),
    );
    expect(unset).toEqual([]);
  });
});

// A file takes the place of whole groups, so it must bring along what the built-in ones hold.
const folder = 'backend/translations/en';
test.each(readdirSync(folder))('the translation file %s takes no built-in text away', (file) => {
  const groups = JSON.parse(readFileSync(`${folder}/${file}`, 'utf8'));
  const builtIn = Object.entries(tables.en[file.replace('.json', '')] ?? {});
  expect(groups).toMatchObject(Object.fromEntries(builtIn.filter(([name]) => name in groups)));
});
