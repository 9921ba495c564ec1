import { CartProvider } from '@/stores/cart';

export const mounts = { CartProvider: () => CartProvider };
