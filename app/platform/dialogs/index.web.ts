import { backKey } from '../backKey';
import type { DialogButton, Dialogs } from './types';

const style = `
  .system-dialog {
    box-sizing: border-box; width: min(calc(100% - 48px), 320px); padding: 20px; border: 0; border-radius: 16px;
    font: 16px/1.4 system-ui, sans-serif; text-align: center;
    color-scheme: light dark; color: light-dark(#1c1c1e, #f2f2f7); background: light-dark(#fff, #2c2c2e);
  }
  .system-dialog::backdrop { background: rgb(0 0 0 / 0.4) }
  .system-dialog h2 { margin: 0; font-size: 18px }
  .system-dialog p { margin: 8px 0 0; white-space: pre-line; overflow-wrap: anywhere }
  .system-dialog div { display: flex; flex-wrap: wrap; gap: 8px; margin-top: 20px }
  .system-dialog button {
    flex: 1 1 40%; min-height: 44px; padding: 8px 12px; border: 0; border-radius: 12px; font: inherit;
    cursor: pointer; color: light-dark(#0a6b72, #7fdfe6); background: light-dark(#f2f2f7, #3a3a3c);
  }
  .system-dialog .cancel { font-weight: 600 }
  .system-dialog .destructive { color: light-dark(#c4281c, #ff8a80) }
`;

type Question = [title: string, message: string | undefined, buttons: DialogButton[], cancelable: boolean];

const waiting: Question[] = [];
let open = false;

const add = <Name extends keyof HTMLElementTagNameMap>(parent: Element, name: Name, text = '') => {
  const child = document.createElement(name);
  child.textContent = text;
  parent.append(child);
  return child;
};

function showNext(): void {
  const question = waiting.shift();
  open = question !== undefined;
  if (!question) return;
  const [title, message, buttons, cancelable] = question;
  const dialog = add(document.body, 'dialog');
  dialog.className = 'system-dialog';
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;
  add(dialog, 'style', style);
  add(dialog, 'h2', title);
  if (message) add(dialog, 'p', message);
  const row = add(dialog, 'div');

  const stopListening = backKey.onBack(() => {
    if (cancelable) end();
    return true;
  });
  const end = (button?: DialogButton) => {
    stopListening();
    dialog.close();
    dialog.remove();
    showNext();
    button?.onPress?.();
  };
  for (const choice of buttons) {
    const button = add(row, 'button', choice.text);
    button.className = choice.style ?? '';
    button.addEventListener('click', () => end(choice));
  }
  // Escape and a press beside the dialog do what the back key does.
  dialog.addEventListener('cancel', (event) => {
    event.preventDefault();
    if (cancelable) end();
  });
  dialog.addEventListener('click', (event) => {
    if (event.target === dialog && cancelable) end();
  });
  dialog.showModal();
}

/** react-native-web's own alert does nothing. */
export const dialogs: Dialogs = {
  alert(title, message, buttons = [], options) {
    waiting.push([title, message, buttons.length ? buttons : [{ text: 'OK' }], options?.cancelable ?? false]);
    if (!open) showNext();
  },
};
