import type { ComponentProps, PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useAppConfig } from '@/config/appConfig';
import { imageUrl } from '@/config/origins';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { address, record, text } from '@/core/shape';
import FallBackScreen, { type IFallbackScreenProps } from '@/lumo/src/components/common/FallBackScreen';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { CartRecommendationContainer } from '@/shared/product/Recommendations';

interface IEmptyCartMessageProps extends Pick<IFallbackScreenProps, 'isWhiteBg' | 'stylesConfig'> {
  hasShopButton?: boolean;
}

const emptyCartConfig = record({ url: address, mediaType: text });

const openShop = () => navigate(SCREENS.ROOT, { screen: SCREENS.SHOP });

export function EmptyCartMessage({ hasShopButton = false, ...look }: IEmptyCartMessageProps) {
  const { EMPTY_CART_CTA_LABEL, EMPTY_CART_TEXT, EMPTY_CART_TITLE } = useLocalisationContext();
  const { url, mediaType } = emptyCartConfig(useAppConfig()?.emptyCartConfig) ?? {};
  return (
    <FallBackScreen
      {...look}
      image={url || imageUrl('empty-cart')}
      mediaType={url ? mediaType : ''}
      title={EMPTY_CART_TITLE}
      text={EMPTY_CART_TEXT}
      CTAlabel={hasShopButton ? EMPTY_CART_CTA_LABEL : ''}
      actions={{ onClick: openShop }}
    />
  );
}

type ICartEmptyProps = PropsWithChildren<{ cartTotalItemCount?: number }>;

/** Shows its children only while the cart holds something. */
export function CartEmpty({ cartTotalItemCount, children }: ICartEmptyProps) {
  if (cartTotalItemCount) return children;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <EmptyCartMessage hasShopButton />
    </ScrollView>
  );
}

type INewCartEmptyProps = ICartEmptyProps & ComponentProps<typeof CartRecommendationContainer>;

/** The same, with products that might fill it. */
export function NewCartEmpty({ cartTotalItemCount, children, ...recommendations }: INewCartEmptyProps) {
  if (cartTotalItemCount) return children;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <EmptyCartMessage hasShopButton isWhiteBg />
      <CartRecommendationContainer {...recommendations} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
