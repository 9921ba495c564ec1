import { useNavigation } from '@react-navigation/native';

import { useGenericActions } from '@/actions';
import { openWhatsAppChat } from '@/actions/device';
import { useAppConfig } from '@/config/appConfig';
import { SCREENS } from '@/core/navigation/screenNames';
import { record, text } from '@/core/shape';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';
import { checkIsLoggedIn } from '@/session/user';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { useAuthNav } from './useAuthNav';

interface IIconData {
  /** Of the product page that shows the icon. */
  productName?: string;
  /** Where the wallet's icon leads. */
  name?: string;
  initialParams?: object;
}

const productChat = record({ whatsAppNumber: text, whatsAppMessage: text });

/** What the icons of the top bar do. */
export function useHeaderActions() {
  const { navigate } = useNavigation();
  const [navigateWithLogin] = useAuthNav();
  const { handleGenericAction } = useGenericActions();
  const { iconActions = {}, pdp } = useAppConfig() ?? {};
  const { whatsAppNumber, whatsAppMessage = '' } = productChat(pdp) ?? {};

  function askAboutProduct({ productName }: IIconData): void {
    // By a function: a name may hold what `replace` takes for a pattern, such as "$&".
    const message = productName && whatsAppMessage.replace('${product_name}', () => productName);
    void openWhatsAppChat(whatsAppNumber, message);
  }

  const icons: Readonly<Record<string, (from: string, data: IIconData) => void>> = {
    CART: () => navigate(SCREENS.CART),
    PROFILE: () => navigateWithLogin({ name: SCREENS.MY_PROFILE }),
    SEARCH: (from) => navigate(SCREENS.SEARCH, { source: 'searchIcon', from }),
    HOME: () => navigate(SCREENS.HOME),
    DIGITAL_WALLET: (_, data) => navigateWithLogin(data),
    WHATSAPP: (_, data) => askAboutProduct(data),
  };

  /** `from` is the title of the page that shows the icon. */
  function handleHeaderActions(icon: string, from = '', data: IIconData = {}): void {
    handleFeedback({ type: FEEDBACK_STYLES.TAP });
    const replacement = Object.hasOwn(iconActions, icon) ? iconActions[icon] : undefined;
    if (replacement) return handleGenericAction(replacement);
    if (!Object.hasOwn(icons, icon)) return;
    const isOwnProfile = icon === 'PROFILE' && checkIsLoggedIn();
    icons[icon]!(from, data);
    if (!isOwnProfile) analytics.trigger(EVENT_MAP.NAV_ICON_CLICKED, { icon, pageName: from });
  }
  return { handleHeaderActions };
}
