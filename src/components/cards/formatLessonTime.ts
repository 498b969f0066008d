/** Hours, minutes and seconds with colons between them in short: 00:05:00 is "5m", 01:00:00 is "1h 0m". */
export function formatLessonTime(text: string) {
  const [hours = 0, minutes = 0, seconds = 0] = text.split(':').map(field => Number.parseInt(field, 10) || 0);
  const parts = [
    hours > 0 && `${hours}h`,
    (hours > 0 || minutes > 0) && `${minutes}m`,
    (seconds > 0 || hours + minutes === 0) && `${seconds}s`,
  ];
  return parts.filter(Boolean).join(' ');
}
