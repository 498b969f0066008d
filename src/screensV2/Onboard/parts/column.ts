/** What stands under one another on these pages; on a wide screen it keeps to the middle. */
export const column = { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 20 } as const;
