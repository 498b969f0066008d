import type { VaultOption, VaultSearch } from './api';

/** Which recordings of the vault a member wants to see. Days are written "2027-01-31". */
export type VaultFilter = {
  program: VaultOption[];
  category: VaultOption[];
  startDate: string | null;
  endDate: string | null;
};

export const noFilter: VaultFilter = { program: [], category: [], startDate: null, endDate: null };

export const countOf = ({ program, category, startDate, endDate }: VaultFilter) =>
  program.length + category.length + [startDate, endDate].filter(Boolean).length;

export const searchOf = (filter: VaultFilter, search_text: string): VaultSearch => ({
  program: filter.program.map(({ _id }) => _id),
  vault_category: filter.category.map(({ _id }) => _id),
  from_date: filter.startDate,
  to_date: filter.endDate,
  search_text,
});

/** Adds an option, or takes it out. */
export const toggled = (chosen: VaultOption[], option: VaultOption) =>
  chosen.some(({ _id }) => _id === option._id)
    ? chosen.filter(({ _id }) => _id !== option._id)
    : [...chosen, option];
