import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useAppConfig } from '@/config/appConfig';
import { getCurrentBrand } from '@/config/brand';
import { SCREENS } from '@/core/navigation/screenNames';
import Loading from '@/lumo/src/components/common/Loading';
import Header from '@/navigation/header';
import { innerStackRouter } from '@/navigation/root-stack/stackRouter';
import type { IScreenProps } from '@/navigation/routeTable';
import { LoginStatus, useRawUserStore } from '@/session/user';

import { EnterDetails } from '../EnterDetails';
import { EnterOtp } from '../EnterOtp';
import { Login } from '../Login';
import { readAuthTexts } from './authTexts';
import { readLoginRequest } from './loginRequest';
import { useLeaveLogin } from './useLeaveLogin';
import { useLoginBack } from './useLoginBack';
import { useOtpLogin } from './useOtpLogin';

const Stack = createNativeStackNavigator<ParamListBase>();

/** Logs a customer in, or signs a new one up, with a password sent to their phone. */
export function AuthNavigator(screen: IScreenProps) {
  const request = readLoginRequest(screen.route.params);
  const appConfig = useAppConfig() ?? {};
  const texts = readAuthTexts(appConfig, request.isFromConsult);
  const isLoading = useRawUserStore(({ currentLoginStatus }) => currentLoginStatus === LoginStatus.LOADING);
  const { isSignUp, sendOTP, onAuthDetailsUpdate, otpEntry } = useOtpLogin(request);
  const goBack = useLoginBack(screen, request);
  useLeaveLogin(screen, request, isSignUp);

  const { authConfig, privacyInfoUrls } = appConfig;
  return (
    <>
      <Stack.Navigator
        UNSTABLE_router={innerStackRouter}
        screenOptions={({ route }) => ({
          gestureEnabled: false,
          header: () => (
            <Header brand={getCurrentBrand()} title="Login" haveBackIcon onBackPress={() => goBack(route.name)} />
          ),
        })}
      >
        <Stack.Screen name={SCREENS.LOGIN}>
          {({ navigation }) => (
            <Login
              {...texts.login}
              privacyInfoUrls={privacyInfoUrls}
              isLoading={isLoading}
              autoSubmitPhoneNumberEnabled={authConfig?.autoSubmitPhoneNumberEnabled === true}
              sendOTP={(number) => sendOTP(number, navigation)}
            />
          )}
        </Stack.Screen>
        <Stack.Screen name={SCREENS.ENTER_DETAILS}>
          {({ navigation }) => (
            <EnterDetails
              {...texts.enterDetails}
              privacyInfoUrls={privacyInfoUrls}
              onSubmit={(details) => {
                onAuthDetailsUpdate(details);
                navigation.navigate(SCREENS.ENTER_OTP);
              }}
            />
          )}
        </Stack.Screen>
        <Stack.Screen name={SCREENS.ENTER_OTP}>
          {({ navigation }) => (
            <EnterOtp
              {...texts.enterOtp}
              {...otpEntry}
              privacyInfoUrls={privacyInfoUrls}
              isLoading={isLoading}
              onEdit={() => navigation.navigate(SCREENS.LOGIN)}
            />
          )}
        </Stack.Screen>
      </Stack.Navigator>
      <Loading isLoading={isLoading} />
    </>
  );
}
