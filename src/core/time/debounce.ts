let pending: ReturnType<typeof setTimeout> | undefined;

/**
 * The app's one debounce timer: a call from any screen cancels what another one has pending. Only for what may be
 * dropped, never for a save or a payment.
 */
export function debounce(run: () => void, ms = 300) {
  clearTimeout(pending);
  pending = setTimeout(run, ms);
}
