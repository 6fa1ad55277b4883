import type { JSXElementConstructor } from 'react';

export interface DateWheelProps {
  /** What a screen reader calls it. */
  label: string;
  date: Date;
  /** The same time of day on the chosen day. */
  onChange: (date: Date) => void;
  color: string;
}

/** The device's own way to choose a day, a month and a year. */
export interface DateWheels {
  DateWheel: JSXElementConstructor<DateWheelProps>;
}
