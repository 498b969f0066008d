import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { parseEnv } from 'node:util';

import { expo } from './expo.ts';

/** A release: the bundles for Android and iOS, the browser's files, and a trial of the native projects. */
for (const file of ['.env.local', '.env']) if (existsSync(file)) process.loadEnvFile(file);
const missing = Object.keys(parseEnv(readFileSync('sandbox/build.env', 'utf8'))).filter(
  name => !process.env[name],
);
if (missing.length > 0) {
  console.error(`A release needs these settings (sandbox/build.env explains them): ${missing.join(', ')}`);
  process.exit(1);
}
// What only development and tests may have
for (const name of ['EXPO_PUBLIC_SANDBOX', 'EXPO_PUBLIC_GALLERY']) delete process.env[name];

tryNativeProjects();
rmSync('dist-release', { recursive: true, force: true });
expo(['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist-release/phones']);
expo(['export', '--platform', 'web', '--output-dir', 'dist-release/browser']);
console.log('\nThe release lies in dist-release: "phones" for Android and iOS, "browser" for the web.');

/** Generates the Android and iOS projects in a copy, which is thrown away: they follow from app.config.ts. */
function tryNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'orivel-native-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  for (const file of [
    'package.json',
    'app.config.ts',
    'plugins',
    'src/assets',
    'sandbox/build.env',
    'sandbox/firebase',
  ])
    cpSync(file, join(folder, file), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  const ownFiles = Object.fromEntries(
    ['GOOGLE_SERVICES_JSON', 'GOOGLE_SERVICE_INFO_PLIST'].map(name => [
      name,
      resolve(process.env[name] ?? ''),
    ]),
  );
  expo(['prebuild', '--no-install'], { cwd: folder, env: ownFiles });
}
