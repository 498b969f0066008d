import { useState } from 'react';

import { DateTimeField } from '@/components/fields/DateTimeField';

type Props = {
  label?: string;
  /** "18:30"; read once. */
  reminderTime?: string;
  onChange: (time: string) => void;
};

/** The time of day at which a reminder comes. It shows noon until there is one. */
export function Reminder2({ label = 'Set Reminder*', reminderTime, onChange }: Props) {
  const [time, setTime] = useState(reminderTime || '12:00');
  return (
    <DateTimeField
      mode="time"
      label={label}
      value={time}
      onChange={next => {
        setTime(next);
        onChange(next);
      }}
    />
  );
}
