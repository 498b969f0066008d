export const isV2 = () => false;
