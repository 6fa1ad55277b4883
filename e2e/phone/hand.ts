import { format } from 'node:util';
import type { ComponentType } from 'react';
import type { Root, TestInstance } from 'test-renderer';
import { sizeOf } from '../../scripts/jest/phone/pictures';
import { endProgram } from '../../scripts/jest/phone/program';

const delay = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

let root: Root | undefined;
const views = (): TestInstance[] => root?.container.queryAll(() => true) ?? [];

/** Each with the reason. */
export const undrawnPictures: string[] = [];

const drawn = new WeakMap<object, string | undefined>();

/** What a screen tells its views: how large they are, and whether their pictures are there. Lists wait for it. */
function draw(): void {
  for (const { props, unstable_fiber } of views()) {
    const view = unstable_fiber?.stateNode as object;
    const address: string | undefined = [props.source].flat()[0]?.uri;
    if (drawn.has(view) && drawn.get(view) === address) continue;
    drawn.set(view, address);
    props.onLayout?.({ nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 700 } } });
    props.onContentSizeChange?.(390, 6000);
    if (!address || !props.onLoad) continue;
    sizeOf(address).then(
      (size) => props.onLoad({ nativeEvent: { source: { url: address, ...size } } }),
      (error) => {
        undrawnPictures.push(`${address}: ${error}`);
        props.onError?.({ nativeEvent: { error: String(error) } });
      },
    );
  }
}

const complaints: string[] = [];

/** On the phone as the last start has left it. */
export async function startApp(): Promise<void> {
  await endProgram();
  jest.resetModules();
  for (const way of ['log', 'warn'] as const) jest.spyOn(console, way).mockImplementation();
  jest.spyOn(console, 'error').mockImplementation((...said) => complaints.push(format(...said)));
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  Object.assign(performance, { mark() {}, measure() {} });
  const { Dimensions } = require('react-native') as typeof import('react-native');
  const window = { width: 390, height: 844, scale: 3, fontScale: 1 };
  Dimensions.set({ window, screen: window });
  const { createElement } = require('react') as typeof import('react');
  const { createRoot } = require('test-renderer') as typeof import('test-renderer');
  const { AppRoot } = require('@/core/root/AppRoot') as { AppRoot: ComponentType };
  root = createRoot();
  root.render(createElement(AppRoot));
  setInterval(draw, 50);
}

const textOf = (part: TestInstance | string): string =>
  typeof part === 'string' ? part : part.children.map(textOf).join(' ');
const nameOf = (view: TestInstance): string =>
  view.props.accessibilityLabel ?? view.props['aria-label'] ?? textOf(view);
const roleOf = ({ type, props }: TestInstance): string | undefined =>
  type === 'TextInput' ? 'textbox' : (props.role ?? props.accessibilityRole);

/** Of 50 milliseconds in which the app can work: on a busy machine they last longer. */
const ROUNDS = 600;

/** Waits for a control that can be used: the last one drawn, which lies on top, or the one at this place. */
export async function find(role: string, name: string | RegExp, place = -1): Promise<TestInstance> {
  for (let round = 0; round < ROUNDS; round += 1, await delay(50)) {
    const found = views().filter(
      (view) =>
        roleOf(view) === role &&
        !view.props.accessibilityState?.disabled &&
        (typeof name === 'string' ? nameOf(view) === name : name.test(nameOf(view))),
    );
    const control = found.at(place);
    if (control) return control;
  }
  const there = views().flatMap((view) => (roleOf(view) ? `${roleOf(view)} "${nameOf(view)}"` : []));
  throw new Error([`No ${role} "${name}" among:`, ...new Set(there), 'Errors:', ...complaints].join('\n'));
}

/** Goes on when all that comes of it at once is drawn. */
async function touch(event: () => void): Promise<void> {
  const { act } = require('react') as typeof import('react');
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  await act(async () => event());
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
}

export async function press(role: string, name: string | RegExp, place?: number): Promise<void> {
  const { props } = await find(role, name, place);
  const event = { nativeEvent: {}, stopPropagation() {}, currentTarget: props, target: props };
  // Some handlers resolve only when the screen that they open is left.
  await touch(() => void props.onClick(event));
}

/** Ends with the keyboard's own button. */
export async function write(name: string, text: string): Promise<void> {
  const { props } = await find('textbox', name);
  await touch(() => props.onChangeText(text));
  const written = await find('textbox', name);
  await touch(() => written.props.onSubmitEditing({ nativeEvent: { text } }));
}
