// Writes the path data of the app's drawings.
//
// The glyphs and fonts are large, so they are installed outside the project:
//   mkdir /tmp/art && cp tools/artwork/*.mjs /tmp/art && cd /tmp/art
//   npm i lucide-static@1.94 svgpath@2.7 svgo@4 harfbuzzjs@1.6 pathkit-wasm@1.0 \
//     @expo-google-fonts/{amiri,antonio,fredoka,nunito,outfit,poppins,quicksand}
//   node build.mjs <project> && cd <project> && npx biome format --write packages
import fs from 'node:fs';
import { tidy } from './artwork.mjs';
import { loyaltyLettering, sharedLettering, storeLettering } from './brands.mjs';
import { lineDrawings, outlineDrawings } from './glyphs.mjs';

const packages = `${process.argv[2]}/packages`;

function write(file, about, drawings) {
  const constants = Object.entries(drawings).map(([name, d]) => `export const ${name} = '${tidy(d)}';`);
  fs.writeFileSync(`${packages}/${file}`, `// ${about} Written by tools/artwork.\n\n${constants.join('\n')}\n`);
}

const shared = 'kad-ui-library/src/artwork';
write(`${shared}/lines.ts`, 'Centre lines on a 24 grid, drawn with lines 2 wide.', lineDrawings);
write(`${shared}/outlines.ts`, 'Shapes to be filled (even-odd), on a 24 grid.', outlineDrawings);
write(`${shared}/wordmarks.ts`, 'Lettering and marks of the made-up brands.', sharedLettering);
write('kad-module-profile/src/assets/svgs/lettering.ts', 'Lettering of the stores and their counters.', storeLettering);
write('kad-module-kudo-savings/src/icons/lettering.ts', 'Lettering on bank cards.', loyaltyLettering);
