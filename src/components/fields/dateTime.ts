import type { StyleProp, ViewStyle } from 'react-native';

import calendar from '@/assets/icons/calendar.png';
import clock from '@/assets/icons/clock.png';
import { colors, theme } from '@/core/theme';
import { convertTimezoneForTime, formatTime } from '@/core/time/zones';

type Mode = 'date' | 'time';
export type DateTimeFieldProps = {
  mode: Mode;
  label: string;
  /** "2027-01-31" or "18:30": what the calendar or the clock on the wall says, in no zone. */
  value: string;
  onChange: (value: string) => void;
  /** How the field writes it. */
  pattern?: string;
  /** The first and the last day that the picker offers. */
  earliest?: string;
  latest?: string;
  style?: StyleProp<ViewStyle>;
};

/** Pickers want a moment: it is the one at which the clocks in UTC say so. */
export const toDate = (mode: Mode, value: string) =>
  new Date(mode === 'date' ? `${value}T00:00:00Z` : `2000-01-01T${value}:00Z`);

export const toText = (mode: Mode, date: Date) =>
  mode === 'date' ? date.toISOString().slice(0, 10) : date.toISOString().slice(11, 16);

/** How the field shows itself. */
export const lookOf = ({ mode, value, pattern = formats[mode], style }: DateTimeFieldProps) => ({
  value: value && formatTime(convertTimezoneForTime(toDate(mode, value), 'UTC', 'UTC'), pattern),
  icon: mode === 'date' ? calendar : clock,
  iconColor: colors.golden,
  rootStyle: style,
});

const formats = { date: theme.dateTimeFormats.date, time: theme.dateTimeFormats.time };
