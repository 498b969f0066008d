/** What a typed address leads to: a web page, unless it says otherwise. Nothing when it is no address. */
export function linkAddress(text: string) {
  const address = text.trim();
  if (!address || /\s/.test(address)) return undefined;
  if (/^(https?:\/\/|mailto:|tel:)./i.test(address)) return address;
  if (/^[\w.+-]+@[\w-]+\.[\w.-]+$/.test(address)) return `mailto:${address}`;
  return /^[\w-]+(\.[\w-]+)+(:\d+)?([/?#].*)?$/.test(address) ? `https://${address}` : undefined;
}
