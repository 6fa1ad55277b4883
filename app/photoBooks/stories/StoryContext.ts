import { createContext } from 'react';
import type { DatePickerResult } from '@/components/DatePicker';
import type { Story } from './types';

const nothing = () => {};

/** What the editor of a story shares with the places of its pages. */
export interface StoryEditor {
  story: Story;
  /** Whether the places of the page can be changed. */
  isEditingPage: boolean;
  setEditingPage: (isEditing: boolean) => void;
  displayDatePicker: boolean;
  setDisplayDatePicker: (isShown: boolean) => void;
  datePickerDate: Date;
  setDatePickerDate: (date: Date) => void;
  onSelectDatePicker: (result: DatePickerResult) => void;
  setOnSelectDatePicker: (handler: (result: DatePickerResult) => void) => void;
}

export const StoryContext = createContext<StoryEditor>({
  story: { id: '', pages: {}, userId: '', title: '', order: [] },
  isEditingPage: false,
  setEditingPage: nothing,
  displayDatePicker: false,
  setDisplayDatePicker: nothing,
  datePickerDate: new Date(),
  setDatePickerDate: nothing,
  onSelectDatePicker: nothing,
  setOnSelectDatePicker: nothing,
});
