import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';

import { ErrorScreen, TRY_AGAIN } from '../ErrorScreen';
import { AsideBar } from '../filters/AsideBar';
import Pills from '../filters/Pills';
import { ToggleTabs } from '../filters/ToggleTabs';
import { MediaBannerWithCTAContainer, ProductCardGridContainer } from '../grid';
import { BuildYourOwnKitAppShell } from './BuildYourOwnKitAppShell';
import { BuildYourOwnKitFooter } from './footers/BuildYourOwnKitFooter';
import { MilestoneFooter } from './footers/MilestoneFooter';
import { kitParams } from './shape';
import { useBuildYourOwnKit } from './useBuildYourOwnKit';

/** The customer puts a kit together and sees what it saves. */
export function BuildYourOwnKit({ route }: IScreenProps) {
  const [kit, actions, rightContainerRef] = useBuildYourOwnKit(kitParams(route.params) ?? {});
  const styles = useThemedStyleSheet(generateStyles);

  if (kit.hasFailed)
    return <ErrorScreen buttonText={TRY_AGAIN} handleOnCtaClick={actions.fetchBuildYourOwnKitPageData} />;
  if (kit.isByokPageDataLoading) return <BuildYourOwnKitAppShell />;
  return (
    <View style={styles.page}>
      <View style={styles.choice}>
        <AsideBar {...kit.asideBarProps} />
        <View style={styles.shelf}>
          <Pills {...kit.pillsProps} />
          <ProductCardGridContainer
            ref={rightContainerRef}
            source={kit.source}
            handleProductCardClick={actions.handleOpenBottomSheetOnProductCardClick}
            handleProductAdd={actions.updateSelectedProducts}
            handleProductRemove={actions.removeAddedProduct}
            contentContainerStyle={styles.rows}
            sections={[
              { key: 'banner', view: <MediaBannerWithCTAContainer widgetData={kit.bannerImageProps} /> },
              {
                key: 'sizes',
                view: (
                  <View style={styles.sizes}>
                    <ToggleTabs
                      state={{ milestoneTabs: kit.milestoneTabs, selectedTabId: kit.selectedTier.id }}
                      actions={{ onMilestoneTabClick: actions.updateSelectedTier }}
                    />
                  </View>
                ),
              },
              { key: 'products', products: kit.products },
            ]}
          />
        </View>
      </View>
      <BuildYourOwnKitFooter
        {...kit.footerProps}
        onGoToCartClick={actions.onGoToCartClick}
        onMilestoneUnlocked={actions.onMilestoneUnlocked}
      >
        <MilestoneFooter {...kit.footerProps} />
      </BuildYourOwnKitFooter>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    // The celebration is larger than the footer.
    page: { flex: 1, overflow: 'hidden', backgroundColor: COLOR.BACKGROUND[500] },
    choice: { flex: 1, flexDirection: 'row' },
    shelf: { flex: 1 },
    rows: { paddingBottom: SIZE[3] },
    // The line below it is the grid's.
    sizes: { padding: SIZE[1], borderTopWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
  });
