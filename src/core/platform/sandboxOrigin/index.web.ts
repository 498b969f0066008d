/** The stand-in server serves the page itself. */
export const sandboxOrigin = () =>
  typeof window === 'undefined' ? 'http://localhost:4000' : window.location.origin;
