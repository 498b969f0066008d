import { useRef, useState } from 'react';

import { type Reply, succeeded } from '@/core/server';

import { showProblem } from '../problems';

/** Deletes records, one at a time. */
export function useDelete(request: (id: string) => Promise<Reply<object>>, onDeleted: (id: string) => void) {
  const isRunning = useRef(false);
  const [isDeleting, setIsDeleting] = useState(false);
  const remove = async (id: string) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsDeleting(true);
    const reply = await request(id);
    isRunning.current = false;
    setIsDeleting(false);
    if (succeeded(reply)) onDeleted(id);
    else showProblem(reply);
  };
  return { isDeleting, remove };
}
