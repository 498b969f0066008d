import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';

import type { Control } from './control.ts';

/** Pages that stand for outside websites; each feature adds its own. */
export const pages: ((app: Hono<{ Bindings: HttpBindings }>, control: Control) => void)[] = [];
