import { existsSync, globSync } from 'node:fs';

// The bundler tries "index.ts" before "index.web.tsx": the browser would then run the phones' code
test("the browser's form of a file ends as the phones' form does", () => {
  const browserFiles = globSync('src/**/*.web.{ts,tsx}');
  expect(browserFiles.length).toBeGreaterThan(10);
  expect(browserFiles.filter(file => !existsSync(file.replace('.web.', '.')))).toEqual([]);
});
