export { CategoryPaletteWrapper } from './CategoryPaletteWrapper';
