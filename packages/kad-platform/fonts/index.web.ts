import { Asset } from 'expo-asset';
import { faces } from './faces';

// The browser loads a face when a text first asks for it. Until then, and without a network, a letter of its own stands
// in: named first in a rule of the same family, since it would take one with serifs.
const rules = Object.entries(faces).map(([name, file]) => {
  const standIn = name.includes('Bold') ? 'Arial Bold' : 'Arial';
  const family = `font-family:"${name}"`;
  return `@font-face{${family};src:local("${standIn}"),local("Roboto")}
    @font-face{${family};src:url("${Asset.fromModule(file).uri}");font-display:swap}`;
});

const sheet = document.createElement('style');
sheet.textContent = rules.join('');
document.head.append(sheet);

export const useAppFonts = () => true;
