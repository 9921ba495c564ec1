export { addToProductQueue, getRecentPdpItemsAsString, startRecentProducts } from './recentProducts';
