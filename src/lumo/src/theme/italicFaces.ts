import { loadAsync } from 'expo-font';
import { create } from 'zustand';

import { logError } from '@/core/errors/logError';

/** By the name of the upright face. Few texts are italic, so the launch waits for none of these. */
const FILES: Readonly<Record<string, () => number>> = {
  'Figtree-Light': () => require('@expo-google-fonts/figtree/300Light_Italic/Figtree_300Light_Italic.ttf'),
  'Figtree-Regular': () => require('@expo-google-fonts/figtree/400Regular_Italic/Figtree_400Regular_Italic.ttf'),
  'Figtree-SemiBold': () => require('@expo-google-fonts/figtree/600SemiBold_Italic/Figtree_600SemiBold_Italic.ttf'),
  'Figtree-Bold': () => require('@expo-google-fonts/figtree/700Bold_Italic/Figtree_700Bold_Italic.ttf'),
  'HankenGrotesk-Light': () =>
    require('@expo-google-fonts/hanken-grotesk/300Light_Italic/HankenGrotesk_300Light_Italic.ttf'),
  'HankenGrotesk-Regular': () =>
    require('@expo-google-fonts/hanken-grotesk/400Regular_Italic/HankenGrotesk_400Regular_Italic.ttf'),
  'HankenGrotesk-SemiBold': () =>
    require('@expo-google-fonts/hanken-grotesk/600SemiBold_Italic/HankenGrotesk_600SemiBold_Italic.ttf'),
  'HankenGrotesk-Bold': () =>
    require('@expo-google-fonts/hanken-grotesk/700Bold_Italic/HankenGrotesk_700Bold_Italic.ttf'),
  'Poppins-Light': () => require('@expo-google-fonts/poppins/300Light_Italic/Poppins_300Light_Italic.ttf'),
  'Poppins-Regular': () => require('@expo-google-fonts/poppins/400Regular_Italic/Poppins_400Regular_Italic.ttf'),
  'Poppins-SemiBold': () => require('@expo-google-fonts/poppins/600SemiBold_Italic/Poppins_600SemiBold_Italic.ttf'),
  'Poppins-Bold': () => require('@expo-google-fonts/poppins/700Bold_Italic/Poppins_700Bold_Italic.ttf'),
};

/** The names of the italic faces that are ready, by those of the upright ones. */
export const useItalicFaces = create<Readonly<Record<string, string>>>(() => ({}));

export async function loadItalicFace(upright: string): Promise<void> {
  const file = FILES[upright];
  if (!file) return;
  const italic = `${upright}Italic`;
  try {
    await loadAsync(italic, file());
    useItalicFaces.setState({ [upright]: italic });
  } catch (error) {
    logError(error, { context: 'loadItalicFace' });
  }
}
