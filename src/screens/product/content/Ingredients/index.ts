export { IngredientCard } from './IngredientCard';
export { Ingredients } from './Ingredients';
export { ingredients } from './shape';
