import { type Context, createContext, createElement, type FunctionComponent, useContext } from 'react';

/** The app's contexts, for those who look them up by name. */
export { StoryContext } from '@/photoBooks/stories/StoryContext';
export { OrderContext } from '@/pictureOrders/OrderContext';
export { AppContext } from './appContext/AppContext';
export { TranslationContext } from './texts/TranslationContext';

/** For photos whose size depends on how many stand beside each other. */
export const GridContext = createContext({ columns: 3 });

/** Gives a component the values of a context as props. */
export const withContext =
  <Value extends object, Props extends object>(
    context: Context<Value>,
    component: FunctionComponent<Value & Props>,
  ): FunctionComponent<Props> =>
  (props) =>
    createElement(component, { ...useContext(context), ...props });
