/** Phones find the links of a text themselves. */
export const LinkedText = ({ children }: { children: string }) => children;
