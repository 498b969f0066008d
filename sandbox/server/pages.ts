import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';

import type { Control } from './control.ts';

/** Pages that stand for outside websites; each feature adds its own. */
export const pages: ((app: Hono<{ Bindings: HttpBindings }>, control: Control) => void)[] = [];

export const safe = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);

/** A plain page in the programme's colours. `content` is HTML: use `safe` for every text in it. */
export const htmlPage = (title: string, content: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${safe(title)}</title>
<style>
  body { margin: 0 auto; max-width: 420px; padding: 24px; background: #141717; color: #fff; font: 15px/1.5 system-ui }
  h1 { font-size: 20px } p { color: #c0c0c0 }
  li, button { display: block; box-sizing: border-box; width: 100%; margin: 10px 0; padding: 14px 16px;
    border: 1px solid #414552; border-radius: 12px; background: #18181b; color: inherit; font: inherit; text-align: left }
  button:hover { border-color: #e4c073 } small { display: block; color: #a6a4a0 } ul { padding: 0 }
</style><h1>${safe(title)}</h1>${content}`;
