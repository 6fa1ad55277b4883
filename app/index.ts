/*
 * Registers the root component under the manifest's name when loaded.
 */
import { AppRoot } from '@/core/root/AppRoot';
import { appRegistry } from '@/platform/appRegistry';
import manifest from './manifest.json';

appRegistry.register(manifest.name, AppRoot);
