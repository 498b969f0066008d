/** The faces are built into the phone apps. */
export function useFonts() {}
