/** Whether a code belongs to a sale page. Most codes are plain texts or addresses. */
export function isSalePage(text: string) {
  try {
    return (JSON.parse(text) as { created_for?: unknown } | null)?.created_for === 'sale_page';
  } catch {
    return false;
  }
}
