import { memo } from 'react';

import { type IBottomTab, useAppConfig } from '@/config/appConfig';
import { BRAND_CONFIG } from '@/config/brand';
import { toggleNetworkLogger } from '@/stores/network-logger';

import Header from '../header';
import { readHeader } from '../readHeader';
import { useCustomerHeader } from '../useCustomerHeader';

/** Without an index there is no product search. */
export const filterForSearch = (icon: string): boolean =>
  icon !== 'SEARCH' || Boolean(BRAND_CONFIG.ALGOLIA_SEARCH_INDEX);

/** The top bar of a tab. Whatever the tabs do has all of their headers drawn: `memo` keeps this one from it. */
export const TabHeader = memo(function TabHeader({
  header,
  isSearchVisible,
}: Pick<IBottomTab, 'header' | 'isSearchVisible'>) {
  const searchBarData = useAppConfig()?.searchBarData;
  const { title, rightIcons = [], haveLogo, iconConfig, backgroundImage } = readHeader(header);
  return (
    <Header
      {...useCustomerHeader()}
      title={title}
      rightIcons={rightIcons.filter(filterForSearch)}
      haveLogo={haveLogo && rightIcons.length > 0}
      iconConfig={iconConfig}
      backgroundImage={backgroundImage}
      isSearchVisible={Boolean(isSearchVisible)}
      searchBarData={searchBarData}
      onLongPressLogo={toggleNetworkLogger}
    />
  );
});
