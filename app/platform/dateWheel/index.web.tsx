import { addMonths } from 'date-fns/addMonths';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { setDate } from 'date-fns/setDate';
import type { CSSProperties } from 'react';
import type { DateWheelProps, DateWheels } from './types';

const FIRST_YEAR = 1900;
const YEARS_AHEAD = 10;

const fieldNames = new Intl.DisplayNames(undefined, { type: 'dateTimeField' });
const monthNames = new Intl.DateTimeFormat(undefined, { month: 'long' });

const row: CSSProperties = {
  display: 'flex',
  justifyContent: 'center',
  gap: 8,
  margin: 0,
  padding: '36px 16px',
  border: 0,
};
const list: CSSProperties = {
  height: 48,
  padding: '0 8px',
  border: '1px solid',
  borderRadius: 8,
  background: 'none',
  font: '20px system-ui',
  colorScheme: 'light dark',
};

const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

interface DateListProps {
  field: 'day' | 'month' | 'year';
  value: number;
  choices: number[];
  nameOf?: (choice: number) => string;
  onChoose: (choice: number) => void;
  color: string;
}

const DateList = ({ field, value, choices, nameOf = String, onChoose, color }: DateListProps) => (
  <select
    aria-label={fieldNames.of(field)}
    value={value}
    onChange={({ target }) => onChoose(Number(target.value))}
    style={{ ...list, color }}
  >
    {choices.map((choice) => (
      <option key={choice} value={choice}>
        {nameOf(choice)}
      </option>
    ))}
  </select>
);

/** Three lists: a browser's own date field can be left half filled in. */
function DateLists({ label, date, onChange, color }: DateWheelProps) {
  const [day, month, year] = [date.getDate(), date.getMonth(), date.getFullYear()];
  const lastYear = Math.max(year, new Date().getFullYear() + YEARS_AHEAD);
  return (
    <fieldset aria-label={label} style={row}>
      <DateList
        field="day"
        value={day}
        choices={range(1, getDaysInMonth(date))}
        onChoose={(choice) => onChange(setDate(date, choice))}
        color={color}
      />
      <DateList
        field="month"
        value={month}
        choices={range(0, 11)}
        nameOf={(choice) => monthNames.format(new Date(year, choice))}
        onChoose={(choice) => onChange(addMonths(date, choice - month))}
        color={color}
      />
      <DateList
        field="year"
        value={year}
        choices={range(Math.min(year, FIRST_YEAR), lastYear)}
        onChoose={(choice) => onChange(addMonths(date, (choice - year) * 12))}
        color={color}
      />
    </fieldset>
  );
}

export const { DateWheel } = { DateWheel: DateLists } satisfies DateWheels;
