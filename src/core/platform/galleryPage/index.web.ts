/** `/?gallery=buttons` in a browser. */
export const galleryPage = () => new URLSearchParams(window.location.search).get('gallery') ?? undefined;
