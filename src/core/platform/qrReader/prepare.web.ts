import reader from 'zxing-wasm/reader/zxing_reader.wasm';

/** Most browsers read no codes: the program that does lies beside the app, not on a foreign server. */
export async function prepareReader() {
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: { locateFile: () => reader } });
}
