import { useEffect, useState } from 'react';

const resendAfter = 180;

/** Counts down until a code may be sent again; `timeLeft` is empty then. */
export function useResendTimer() {
  const [startedAt, setStartedAt] = useState(Date.now);
  const [now, setNow] = useState(startedAt);
  // Reckoned from the clock: timers stand still while the guest reads the message in another app
  const seconds = resendAfter - Math.floor((now - startedAt) / 1000);
  const isActive = seconds >= 0;

  useEffect(() => {
    if (!isActive) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isActive]);

  const startTimer = () => {
    const start = Date.now();
    setStartedAt(start);
    setNow(start);
  };
  return { timeLeft: isActive ? formatTime(seconds) : '', startTimer };
}

const twoDigits = (count: number) => String(count).padStart(2, '0');
const formatTime = (seconds: number) => `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
