import { Drawing, Line } from '@/components/Icons/Drawing';

const drawings = {
  accessories: 'M4 20L5 15.5L15.5 5L19 8.5L8.5 19ZM13 7.5L16.5 11M12.5 20H20',
  album: 'M6.5 3.5H19V20.5H6.5A1.5 1.5 0 0 1 5 19V5A1.5 1.5 0 0 1 6.5 3.5ZM8.5 3.5V20.5M11.5 8H16V12.5H11.5Z',
  book: 'M12 6.5C10 5 7 4.5 3.5 4.8V18C7 17.7 10 18.2 12 19.7C14 18.2 17 17.7 20.5 18V4.8C17 4.5 14 5 12 6.5ZM12 6.5V19.7',
  extraPages: 'M5 3.5H13.5L17 7V11M5 3.5V20.5H11M13.5 3.5V7H17M17.5 14.5V21.5M14 18H21',
  finish: 'M12 3.5L13.9 9.6L20 11.5L13.9 13.4L12 19.5L10.1 13.4L4 11.5L10.1 9.6ZM19 17V21M17 19H21',
  layout: 'M4 4H20V20H4ZM4 13H20M12 13V20',
  measurement: 'M3.5 15.5L15.5 3.5L20.5 8.5L8.5 20.5ZM7 12L9 14M10 9L12.5 11.5M13 6L15 8',
  message:
    'M4 5H20V16.5H11L7 20V16.5H4ZM12 13.7C10 12.3 8.8 11.2 8.8 9.9A1.6 1.6 0 0 1 12 9.4A1.6 1.6 0 0 1 15.2 9.9C15.2 11.2 14 12.3 12 13.7Z',
  packaging:
    'M4 8H20V12H4ZM5.5 12V20.5H18.5V12M12 8V20.5M12 8C8 8 7 3.5 9.5 3.5C11 3.5 12 5.5 12 8C12 5.5 13 3.5 14.5 3.5C17 3.5 16 8 12 8Z',
  photos: 'M7.5 3.5H20.5V16.5H7.5ZM4 7.5V20H16.5M7.5 13.5L11 10L14 13L16.5 11L20.5 14.5',
  quality:
    'M3.5 6H20.5V18H3.5ZM7 9.5V14.5M7 12H10.5M10.5 9.5V14.5M13.5 9.5V14.5H15A2 2 0 0 0 17 12.5V11.5A2 2 0 0 0 15 9.5Z',
  toBook: 'M4 12V20H20V12M12 15.5V4M8 8L12 4L16 8',
};

export type SpecificationIconName = keyof typeof drawings;

/** Drawn beside one fact about a product. */
export const SpecificationIcon = ({ name, stroke }: { name: SpecificationIconName; stroke: string }) => (
  <Drawing width={30} viewBox="0 0 24 24">
    <Line d={drawings[name]} stroke={stroke} strokeWidth={1.3} />
  </Drawing>
);
