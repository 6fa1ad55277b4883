import { buildConfig } from '@/platform/buildConfig';
import { i18n } from './i18n';

const names = [
  'app',
  'beta',
  'contact',
  'profile',
  'site',
  'activate',
  'subscription',
  'knowledgebase',
] as const;

/** The addresses of our web pages: those for members or, in any build but theirs, those for development. */
export function getLinksfromLocize() {
  const site = buildConfig.get('FOTELLA_VARIANT') === 'prod' ? 'prod' : 'dev';
  const links = names.map((name) => [name, i18n.t(`links:${site}.${name}`)]);
  return Object.fromEntries(links) as Record<(typeof names)[number], string>;
}
