/** The ending of a remote picture's name, fit for a file's name: "jpeg" when it has none. */
export function extensionOf(address: string) {
  const name = address.split(/[?#]/)[0]?.split('/').at(-1) ?? '';
  const ending = name.includes('.') ? name.split('.').at(-1) : '';
  const letters = /^[a-z\d]+/i.exec(ending ?? '')?.[0] ?? 'jpeg';
  return letters === 'jpg' ? 'jpeg' : letters;
}
