import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { customLightTheme, type ThemeTable } from './tables';

const alphaAsFourthPart = /^rgb(?=\((?:[^,]+,){3})/;

/** The tables hold some colours as "rgb(55,55,55,0.8)", which react-native-web leaves out. */
const drawable = (table: ThemeTable) =>
  Object.fromEntries(
    Object.entries(table).map(([key, value]) => [
      key,
      typeof value === 'string' ? value.replace(alphaAsFourthPart, 'rgba') : value,
    ]),
  ) as ThemeTable;

const CurrentTable = createContext(drawable(customLightTheme));

export function ThemeProvider({ table, children }: { table: ThemeTable; children: ReactNode }) {
  const drawn = useMemo(() => drawable(table), [table]);
  return <CurrentTable value={drawn}>{children}</CurrentTable>;
}

export const useTable = (): ThemeTable => useContext(CurrentTable);

type CreateStyles<Styles> = (table: ThemeTable) => Styles;

const made = new WeakMap<ThemeTable, WeakMap<CreateStyles<unknown>, unknown>>();

/**
 * The styles that `createStyles` gives for the current table. Define it outside the component, around
 * StyleSheet.create: it then runs once for each table, however many components draw with it.
 */
export function useThemedStyles<Styles>(createStyles: CreateStyles<Styles>): Styles {
  const table = useTable();
  const ofTable = made.get(table) ?? new WeakMap<CreateStyles<unknown>, unknown>();
  made.set(table, ofTable);
  if (!ofTable.has(createStyles)) ofTable.set(createStyles, createStyles(table));
  return ofTable.get(createStyles) as Styles;
}
