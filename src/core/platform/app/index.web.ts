export const isV2 = () => false;

/** The server knows phones only. */
export const system: 'android' | 'ios' = 'android';
