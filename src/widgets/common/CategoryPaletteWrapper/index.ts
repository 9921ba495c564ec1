export { CategoryPaletteWrapper as default } from './CategoryPaletteWrapper';
