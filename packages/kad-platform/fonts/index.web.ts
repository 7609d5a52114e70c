import { Asset } from 'expo-asset';
import { faces } from './faces';

// The browser loads a face when a text first asks for it, and shows its own letters until then.
const rules = Object.entries(faces).map(
  ([name, file]) => `@font-face{font-family:"${name}";src:url("${Asset.fromModule(file).uri}");font-display:swap}`,
);

const sheet = document.createElement('style');
sheet.textContent = rules.join('');
document.head.append(sheet);

export const useAppFonts = () => true;
