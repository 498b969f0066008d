/** How much of an event a change applies to, as the server names it. */
export type Scope = 'current' | 'current_and_after' | 'all';

export const scopes: { title: string; value: Scope }[] = [
  { title: 'This Event', value: 'current' },
  { title: 'This And Following Events', value: 'current_and_after' },
  { title: 'All Events', value: 'all' },
];
