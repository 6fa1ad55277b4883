import { toDate } from '@/core/dates/toDate';
import type { PictureOrder } from './pictureorders/types';

/** Which orders a list shows. Each value is the key of its name. */
export const PictureOrderFilterStatus = {
  Pending: 'app_components:PictureOrderFilter.filter.pending',
  Fulfilled: 'app_components:PictureOrderFilter.filter.fulfilled',
  All: 'app_components:PictureOrderFilter.filter.all',
} as const;
export type PictureOrderFilterStatus =
  (typeof PictureOrderFilterStatus)[keyof typeof PictureOrderFilterStatus];

interface Section {
  title: string;
  data: PictureOrder[];
}

const { Pending, Fulfilled } = PictureOrderFilterStatus;
const statusOf: Partial<Record<PictureOrderFilterStatus, string>> = {
  [Pending]: 'pending',
  [Fulfilled]: 'fulfilled',
};

const shown = ({ data }: Section, filter: PictureOrderFilterStatus) =>
  data
    .filter(({ status }) => status === (statusOf[filter] ?? status))
    .map((order) => ({ ...order, type: 'pictureOrder' as const }));

/** The orders that are open, for the list of these alone. */
export const filterPictureOrders = (sections: Section[], filter: PictureOrderFilterStatus) => ({
  filteredPictureOrders: filter === Pending ? sections.flatMap((section) => shown(section, filter)) : [],
});

/** Each section by months, the last one of a year first. */
export function filterPictureOrderSections(sections: Section[], filter: PictureOrderFilterStatus) {
  const filteredPictureOrders = sections.map((section) => {
    const orders = shown(section, filter);
    const monthOf = ({ createdAt }: PictureOrder) => toDate(createdAt).getMonth() + 1;
    const months = [...new Set(orders.map(monthOf))].sort((one, other) => other - one);
    const data = months.map((month) => ({ month, data: orders.filter((order) => monthOf(order) === month) }));
    return { title: section.title, data };
  });
  const count = filteredPictureOrders
    .flatMap(({ data }) => data)
    .reduce((sum, { data }) => sum + data.length, 0);
  return { count, filteredPictureOrders };
}
