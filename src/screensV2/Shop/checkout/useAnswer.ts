import { useEffect, useEffectEvent, useState } from 'react';

import { type Reply, type Success, succeeded } from '@/core/server';

type Held<Payload> = { to?: string; answer?: Success<Payload>; failed?: string };

/** So long the member may go on typing before a new question is sent. */
const patience = 500;

/**
 * The server's answer to a question that follows from what is on the screen, asked anew when that changes; "" asks
 * nothing. A late answer to an earlier question is dropped. The last answer stays until there is a new one.
 */
export function useAnswer<Payload>(question: string, ask: () => Promise<Reply<Payload>>) {
  const [{ to, answer, failed }, setHeld] = useState<Held<Payload>>({});
  const isOpen = question !== '' && to !== question && failed !== question;
  const load = useEffectEvent(ask);
  const pause = useEffectEvent(() => (to === undefined ? 0 : patience));
  useEffect(() => {
    if (!isOpen) return;
    let isOver = false;
    const timer = setTimeout(async () => {
      const reply = await load();
      if (isOver) return;
      setHeld(now => (succeeded(reply) ? { to: question, answer: reply } : { ...now, failed: question }));
    }, pause());
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [question, isOpen]);
  return {
    answer,
    isLoading: isOpen,
    hasFailed: question !== '' && to !== question && failed === question,
    retry: () => setHeld(now => ({ ...now, failed: undefined })),
  };
}
