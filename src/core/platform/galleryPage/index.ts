/** The page of the widgets' gallery that is asked for; nothing when it is the app. A phone build with it shows its list. */
export const galleryPage = (): string | undefined => '';
