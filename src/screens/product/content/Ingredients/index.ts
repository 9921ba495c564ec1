export { Ingredients } from './Ingredients';
export { ingredients } from './shape';
