/*
 * Runs the orders page: it sends guests to the login, loads the orders and joins them with the one
 * cancellation that may be under way. useMyOrders holds the list and useCancelOrder the
 * cancellation; their actions are merged into one object for the cards. handleRefetch ties the two
 * together, and a retry, a refetch param, a closed result and a cancellation without a result all
 * end in it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { SCREENS } from '@/core/navigation/screenNames';
import { flag, record } from '@/core/shape';
import FallBackScreen from '@/lumo/src/components/common/FallBackScreen';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import Loading from '@/lumo/src/components/common/Loading';
import Section from '@/lumo/src/components/common/Section';
import { useSteadyActions } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { useRawUserStore } from '@/session/user';

import { CancellationSheets } from './cancellation/CancellationSheets';
import { useCancelOrder } from './cancellation/useCancelOrder';
import { OrderListing } from './OrderListing';
import { useMyOrders } from './useMyOrders';

export const ordersParams = record({ refetch: flag });

const HEADING = { topMargin: 4 };
const BACK_AFTER_LOGIN = {
  signUpNavigationRoute: SCREENS.MY_PROFILE_ORDER,
  loginNavigationRoute: SCREENS.MY_PROFILE_ORDER,
  setPrevPageAsInterstitial: true,
};

export function Orders({ navigation, route }: IScreenProps) {
  const { COLOR } = useTheme().DLS;
  const { state, actions } = useMyOrders();
  const cancelling = useCancelOrder();
  const { isCancelling, isCancelled, data: cancelledData, isError } = cancelling.state;

  // Nobody counts as a guest while isUserHydration is set, or a customer whose login isn't known
  // yet could be sent to log in.
  const isGuest = useRawUserStore(({ isUserHydration, user }) => !isUserHydration && !user.isLoggedIn);
  const isFocused = useIsFocused();
  // Waits for the focus, so a page lower in the stack doesn't navigate. A guest who comes back
  // without a login is sent there again.
  useEffect(() => {
    if (isGuest && isFocused) navigation.navigate(SCREENS.AUTH, BACK_AFTER_LOGIN);
  }, [isFocused, isGuest, navigation]);

  // Both belong together: without the reset, details that arrive after the reload could still open
  // a sheet over the new list.
  function handleRefetch(): void {
    actions.fetchOrdersData();
    cancelling.actions.handleResetData();
  }
  // The cards compare this object by identity, so a new one in each render would make them all
  // render again.
  const cardActions = useSteadyActions({ ...actions, ...cancelling.actions, handleRefetch });
  // Lets the effects below call the latest handleRefetch without running again whenever it is
  // recreated.
  const reload = useEffectEvent(handleRefetch);
  // Depends on the params object and not on the flag, so navigating here twice with refetch set
  // reloads twice.
  useEffect(() => {
    if (ordersParams(route.params)?.refetch) reload();
  }, [route.params]);
  // Else it is the result's sheet that reloads the list, as it closes.
  const isCancelledWithoutResult = isCancelled.cancelled && !cancelledData;
  useEffect(() => {
    if (isCancelledWithoutResult) reload();
  }, [isCancelledWithoutResult]);

  // Loading comes first, so a reload takes the old list and its sheets off the screen, and a
  // failure doesn't bring them back.
  if (state.isLoading) return <Loading isLoading mayLeave />;
  if (state.isError) return <LoadFailure onRetry={handleRefetch} />;
  if (!state.ordersData) return null;

  const { ongoingOrders, orderHistory } = state.ordersData;
  // Ongoing orders come first. If both lists are empty, OrderListing shows nothing, its header
  // included, and NoOrders brings its own heading.
  const orders = [...ongoingOrders, ...orderHistory];
  return (
    <View style={{ flex: 1, backgroundColor: COLOR.BACKGROUND[200] }}>
      {orders.length === 0 && <NoOrders />}
      <OrderListing
        header={<Section title={state.title} subtext={state.subtext} config={HEADING} />}
        data={orders}
        cancellation={{ isCancelling, isCancelled, cancelledData }}
        actions={cardActions}
        isError={isError}
      />
      <CancellationSheets {...cancelling} />
    </View>
  );
}

function NoOrders() {
  const { SIZE } = useTheme().DLS;
  return (
    <>
      <Section title="Order History" subtext="No orders placed yet!" config={HEADING} />
      <FallBackScreen
        image={imageUrl('empty-cart')}
        stylesConfig={{ marginTop: SIZE[3], backgroundColor: 'transparent' }}
      />
    </>
  );
}
