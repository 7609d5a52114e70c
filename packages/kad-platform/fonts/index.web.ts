import { Asset } from 'expo-asset';
import { faces } from './faces';

// The browser loads a face when a text first uses it. Until then, and offline, it would fall back to a serif font, so
// each family first gets a rule that names a local sans-serif one.
const rules = Object.entries(faces).map(([name, file]) => {
  const standIn = name.includes('Bold') ? 'Arial Bold' : 'Arial';
  const family = `font-family:"${name}"`;
  return `@font-face{${family};src:local("${standIn}"),local("Roboto")}
    @font-face{${family};src:url("${Asset.fromModule(file).uri}");font-display:swap}`;
});

const sheet = document.createElement('style');
sheet.textContent = rules.join('');
document.head.append(sheet);

// A face that could not be loaded offline is asked for again only when the text of its rules has changed.
window.addEventListener('online', () => sheet.append(' '));

export const useAppFonts = () => true;
