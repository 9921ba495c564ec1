/*
 * Samples of the top bar in its main forms: with a logo and search bar, with a title, with a back
 * button, with other icons and laid over a coloured ground. Most go through a wrapper that
 * supplies the brand and toast handlers, so a sample states only what sets it apart. The last one
 * uses the header directly.
 */
import { View } from 'react-native';

import { getCurrentBrand } from '@/config/brand';
import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import { useTheme } from '@/lumo/src/theme';
import Header, { type IHeaderProps } from '@/navigation/header';

import type { IChapter } from '../../types';

const SEARCH = { animationText: ['shampoo', 'serum', 'sleep tea'], animationTextTimelimit: 100 };

/** As wide as the screen, as on a page. */
function Bar(props: IHeaderProps) {
  // The sample's props are spread last, after the defaults below, so a sample can replace the
  // brand or a handler by passing its own.
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ marginHorizontal: -SIZE[4] }}>
      <Header
        brand={getCurrentBrand()}
        onBackPress={() => toast('success', 'Back')}
        onLogoClick={() => toast('success', 'Logo')}
        onIconPress={(icon) => toast('success', icon)}
        {...props}
      />
    </View>
  );
}

const WithLogo = () => (
  <Bar haveLogo rightIcons={['SEARCH', 'PROFILE', 'CART']} cartItemCount={3} isSearchVisible searchBarData={SEARCH} />
);

/**
 * The first bar tries a three-digit cart count, 150; the second a long title beside three icons,
 * with no count given.
 */
const WithTitle = () => (
  <>
    <Bar title="Shop" rightIcons={['SEARCH', 'CART']} cartItemCount={150} />
    <Bar title="Everything for a calm and healthy scalp" rightIcons={['SEARCH', 'PROFILE', 'CART']} />
  </>
);

const WithBackIcon = () => (
  <>
    <Bar haveBackIcon title="Order details" rightIcons={['WHATSAPP']} />
    <Bar haveBackIcon newBackIcon title="Everything for a calm and healthy scalp" rightText="Skip" />
  </>
);

/**
 * Handed over under the key DIGITAL_WALLET, the same name that appears among the right icons.
 */
const WALLET = { iconUrl: imageUrl('gokwik'), isWalletPointShown: true };
const WithOtherIcons = () => (
  <Bar
    title="Care"
    rightIcons={['HOME', 'CONSULT', 'WHATSAPP', 'DIGITAL_WALLET']}
    iconConfig={{ DIGITAL_WALLET: WALLET }}
    digitalWalletPoints="250"
  />
);

/**
 * Goes round the wrapper, so it has no brand, no handlers and no widening margins. The coloured
 * view stands in for the picture, letting one see what the overlay header leaves uncovered.
 */
const OverPicture = () => (
  <View style={{ backgroundColor: '#E6E3F6' }}>
    <Header haveBackIcon newBackIcon overlayHeader title="Sleep" rightText="Skip" />
  </View>
);

export const topBar: IChapter = {
  title: 'Top bar',
  samples: [
    { title: 'Header with logo and search bar', Component: WithLogo },
    { title: 'Header with title', Component: WithTitle },
    { title: 'Header with back button', Component: WithBackIcon },
    { title: 'Other icons', Component: WithOtherIcons },
    { title: 'Over a picture', Component: OverPicture },
  ],
};
