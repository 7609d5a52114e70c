import assert from 'node:assert/strict';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import { expo, root, run } from './commands';

// Writes the Android and iOS projects in a copy, since what is written is not committed, and checks their settings.
const copy = mkdtempSync(join(root, '.build-native-'));
const read = (path: string) => readFileSync(join(copy, path), 'utf8');
try {
  for (const name of ['app.json', 'app.config.ts', 'package.json', 'index.ts', 'assets']) {
    cpSync(join(root, 'app', name), join(copy, name), { recursive: true });
  }
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'));

  const release = await run([...expo, 'config'], {
    folder: copy,
    env: { NODE_ENV: 'production', EXPO_PUBLIC_BACKEND_URL: '' },
  });
  assert.ok(!release.ok, 'A release without addresses was not refused');
  assert.match(release.output, /A release needs an https address/);

  const env = { CI: '1', EXPO_PUBLIC_WEB_SHOP: 'https://shop.example' };
  const prebuild = await run([...expo, 'prebuild', '--no-install'], { folder: copy, env });
  assert.ok(prebuild.ok, prebuild.output);

  const manifest = read('android/app/src/main/AndroidManifest.xml');
  assert.match(manifest, /android:scheme="https" android:host="shop.example" android:pathPrefix="\/product\/"/);
  assert.doesNotMatch(manifest, /android:host="shop.example"\/>/, "The shop's other pages must open in the browser");
  assert.match(manifest, /"android.permission.RECORD_AUDIO"\/>/);
  assert.match(manifest, /default_notification_icon/);
  assert.match(
    read('android/app/src/main/java/za/co/brindle/shopping/MainActivity.kt'),
    /FROM_HISTORY[\s\S]+super.onCreate/,
  );
  assert.match(read('ios/Brindle/Brindle.entitlements'), /applinks:shop.example/);

  const info = read('ios/Brindle/Info.plist');
  assert.match(info, /NSMicrophoneUsageDescription/);
  // A library's stock text stands for a permission that nobody has thought about.
  const stockTexts = info.match(/\w+(?=<\/key>\s*<string>Allow \$\(PRODUCT_NAME\))/g);
  assert.equal(stockTexts, null, `Give these a text in app.json, or switch them off: ${stockTexts}`);
} finally {
  rmSync(copy, { recursive: true, force: true });
}
