import { readdirSync, readFileSync } from 'node:fs';

import { importFault } from './house.ts';
import { FOLDERS_WITH_OLD_READERS } from './oldReaders.ts';

const READERS = '@/lumo/src/utils/serverData';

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
  [`${FOLDERS_WITH_OLD_READERS[0]}/Card.tsx`, READERS],
  ['src/widgets/common/Card/Card.tsx', READERS],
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
  ['src/screens/cart/CartScreen.tsx', READERS, 'through a shape'],
  ['src/shared/cart/CartEmpty/CartEmpty.tsx', READERS, 'through a shape'],
  ['src/packages/second-opinion/Chat.tsx', `${READERS}.ts`, 'through a shape'],
  [`${FOLDERS_WITH_OLD_READERS[0]}/New/New.tsx`, READERS, 'through a shape'],
  ['BaseApp/catalogue.ts', '@/shared/appHooks', 'only lists names'],
  ['src/core/http/index.ts', '../../../backend/app', 'not part of what customers install'],
])('%s may not import %s', (file, specifier, fault) => {
  expect(importFault(file, specifier)).toContain(fault);
});

test('a folder that has given up the old readers has left their list, so that they can’t come back', () => {
  const usesReaders = (folder: string) =>
    readdirSync(folder, { withFileTypes: true }).some(
      (entry) => entry.isFile() && readFileSync(`${folder}/${entry.name}`, 'utf8').includes(READERS),
    );
  expect(FOLDERS_WITH_OLD_READERS.filter((folder) => !usesReaders(folder))).toEqual([]);
});
