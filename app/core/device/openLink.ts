import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import { systemLinks } from '@/platform/systemLinks';

/** Leaves the app for a web page or a store. Resolves with whether it opened; otherwise the member reads its address. */
export async function openLink(url: string): Promise<boolean> {
  try {
    await systemLinks.open(url);
    return true;
  } catch (error) {
    console.warn('cannot open', url, error);
    dialogs.alert(
      translate('app_error:unable_to_open_link.title'),
      translate('app_error:unable_to_open_link.description', { url }),
    );
    return false;
  }
}
