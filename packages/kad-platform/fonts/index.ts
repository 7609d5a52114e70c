import { useFonts } from 'expo-font';
import { faces } from './faces';

/** True when texts can be drawn. The files lie in the app, so it takes a moment only. */
export function useAppFonts(): boolean {
  const [areLoaded, error] = useFonts(faces);
  return areLoaded || error !== null;
}
