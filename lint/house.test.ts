import { importFault } from './house.ts';

test.each([
  ['src/screens/cart/CartScreen.tsx', './useCartPage'],
  ['src/screens/cart/CartScreen.tsx', '@/stores/cart'],
  ['src/screens/cart/CartScreen.tsx', 'react-native'],
  ['src/screens/cart/useCart.test.ts', '../../../backend/app'],
  ['BaseApp/overlays/Sheet.tsx', '../launch/useLaunch'],
  ['BaseApp/catalogue.ts', '@/screens/cart/routes'],
  ['src/screens/cart/CartScreen.tsx', '@/shared/wallet/WalletInfoBanner'],
  ['src/shared/cart/CartEmpty/CartEmpty.tsx', '@/shared/product/ProductSummary'],
  ['src/shared/cart/CartEmpty/CartEmpty.tsx', '@/shared/cart/CartItemHandler'],
  ['src/shared/cart/CartEmpty/parts/Picture.tsx', '../texts'],
  ['src/lumo/src/index.ts', '@/screens/shop/ErrorScreen'],
  ['src/shared/appHooks.ts', '@/screens/cart/useCartPage'],
  ['BaseApp/names.test.ts', '@/shared/sharedUtils'],
  ['scripts/start.ts', '../backend/app.ts'],
])('%s may import %s', (file, specifier) => {
  expect(importFault(file, specifier)).toBeNull();
});

test.each([
  ['src/core/http/index.ts', '@/stores/cart', 'src/core lies below src/stores'],
  ['src/lumo/src/components/common/Button/Button.tsx', '@/widgets/runtime', 'src/lumo/src lies below src/widgets'],
  ['src/screens/cart/CartScreen.tsx', '@/screens/shop/Shop', "doesn't reach into another one (src/screens/shop)"],
  ['src/packages/second-opinion/Chat.tsx', '@/screens/cart/Cart', "doesn't reach into another one"],
  ['src/screens/cart/CartScreen.tsx', '../shop/Shop', "doesn't reach into another one"],
  ['src/screens/cart/CartScreen.tsx', '@/screens/cart/useCart', 'import relatively'],
  ['src/screens/cart/CartScreen.tsx', '../../stores/cart', 'Import from another folder by "@/stores/cart"'],
  ['src/shared/product/Preview/Preview.tsx', '@/shared/cart/CartEmpty', 'product lie below those of cart'],
  ['src/shared/product/Preview/Preview.tsx', '@/screens/product/useProduct', 'src/shared lies below src/screens'],
  ['src/screens/cart/CartScreen.tsx', '@/shared/product/Preview/Preview', 'imported as a whole'],
  ['src/screens/cart/CartScreen.tsx', '@/shared/product', 'imported as a whole'],
  ['src/shared/product/Preview/Preview.tsx', '../ProductSummary', 'by "@/shared/product/ProductSummary"'],
  ['src/screens/cart/CartScreen.tsx', '@/shared/pets/Collar', 'lends nothing yet'],
  ['src/screens/cart/CartScreen.tsx', '@/lumo/src', 'only lists names'],
  ['BaseApp/catalogue.ts', '@/shared/appHooks', 'only lists names'],
  ['src/core/http/index.ts', '../../../backend/app', 'not part of what customers install'],
])('%s may not import %s', (file, specifier, fault) => {
  expect(importFault(file, specifier)).toContain(fault);
});
