// Writes the path data of the app's drawings.
//
// The glyphs and fonts are large, so they are installed outside the project:
//   mkdir /tmp/art && cp tools/artwork/*.mjs /tmp/art && cd /tmp/art
//   npm i lucide-static@1.94 svgpath@2.7 svgo@4 harfbuzzjs@1.6 pathkit-wasm@1.0 \
//     @expo-google-fonts/{amiri,antonio,fredoka,nunito,outfit,poppins,quicksand}
//   node build.mjs <project> && cd <project> && npx biome format --write packages
import fs from 'node:fs';
import { tidy } from './artwork.mjs';
import { deliveryLettering, loyaltyLettering, sharedLettering, storeLettering } from './brands.mjs';
import { lineDrawings, shapeDrawings } from './glyphs.mjs';

const packages = `${process.argv[2]}/packages`;

function write(file, drawings) {
  const constants = Object.entries(drawings).map(([name, d]) => `export const ${name} = '${tidy(d)}';`);
  fs.writeFileSync(`${packages}/${file}`, `// Written by tools/artwork.\n\n${constants.join('\n')}\n`);
}

/** The design system's drawings load by topic: one file for each. */
function writeTopics(folder, topics) {
  // In place: a running bundler would take a folder that goes and comes back for lost.
  for (const file of fs.readdirSync(`${packages}/${folder}`)) {
    if (!(file.replace('.ts', '') in topics)) fs.rmSync(`${packages}/${folder}/${file}`);
  }
  for (const [topic, drawings] of Object.entries(topics)) write(`${folder}/${topic}.ts`, drawings);
}

writeTopics('kad-ui-library/src/artwork/lines', lineDrawings);
writeTopics('kad-ui-library/src/artwork/shapes', shapeDrawings);
writeTopics('kad-ui-library/src/artwork/lettering', sharedLettering);
write('kad-module-profile/src/icons/lettering.ts', storeLettering);
write('kad-module-kudo-savings/src/icons/lettering.ts', loyaltyLettering);
write('kad-module-rushko/src/icons/lettering.ts', deliveryLettering);
