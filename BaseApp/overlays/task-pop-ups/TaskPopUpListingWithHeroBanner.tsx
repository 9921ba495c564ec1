/*
 * Draws a pop-up in which the customer picks from a list or a grid beneath a banner and then
 * confirms in the footer. The hook holds the choice and the submission; the component hands its
 * state down to the options and the footer, and their presses back to its handlers. Once the hook
 * turns the final screen on, that takes the place of everything else.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import { type ITaskPopUpListingWithHeroBannerProps, POP_UP_HEIGHT } from '@/stores/overlays/popUpShapes';

import { FinalSubmission } from './FinalSubmission';
import { GridContainer } from './GridContainer';
import { ListItem } from './ListItem';
import { PopUpFooter } from './PopUpFooter';
import { PopUpHeader } from './PopUpHeader';
import { useTaskPopUpListingWithHeroBanner } from './useTaskPopUpListingWithHeroBanner';

/**
 * Without an address nothing is drawn and the header stands first. The player is keyed by the
 * address, so choosing an option with another animation mounts a new player, which starts from its
 * beginning.
 */
function HeroBanner({ uri, isPicture }: { uri?: string; isPicture: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  if (!uri) return null;
  if (isPicture) return <OptimizedImage source={{ uri }} resizeMode="contain" style={styles.picture} />;
  return (
    <View style={styles.animation}>
      <AnimationPlayer key={uri} source={{ uri }} autoPlay loop style={styles.player} />
    </View>
  );
}

/** Asks for one or several of a list or a grid, under a picture or an animation. */
export function TaskPopUpListingWithHeroBanner(popUp: ITaskPopUpListingWithHeroBannerProps) {
  const { title, subTitle, displayGrid, gridList, list, multiSelect, selectedText, cta, finalScreenConfig } = popUp;
  const styles = useThemedStyleSheet(generateStyles);
  const [{ selectedItem, ...state }, { handleItemClick, ...actions }] = useTaskPopUpListingWithHeroBanner(popUp);
  // Stands after the hooks, since React needs the same hooks in each render. The height is the one
  // that `handleLayoutChange` measured while the choice still showed, or '100%' if none was
  // measured.
  if (state.finalScreenEnabled) return <FinalSubmission height={state.height} {...finalScreenConfig} />;
  // Rows and cards share these, so a number in `selectedItem` is an index into whichever of
  // `gridList` and `list` is drawn.
  const choice = { multiSelect, selectedItem, handleItemClick };
  return (
    <View style={styles.popUp} onLayout={actions.handleLayoutChange}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={state.isHeaderSticky ? [0] : undefined}
      >
        <View>
          <HeroBanner uri={state.heroBannerContent} isPicture={popUp.displayHeroBannerImage} />
          <PopUpHeader title={title} subTitle={subTitle} />
        </View>
        {displayGrid ? (
          <GridContainer gridList={gridList} {...choice} />
        ) : (
          list.map((item, index) => <ListItem key={index} item={item} index={index} {...choice} />)
        )}
      </ScrollView>
      <PopUpFooter
        cta={cta}
        hasAnswer={state.areItemsSelected}
        onSubmit={actions.handleSubmitButtonClick}
        tally={multiSelect ? { label: selectedText, chosen: selectedItem.length, total: state.optionCount } : undefined}
      />
    </View>
  );
}

/**
 * The picture's height follows from its width: 300 wide gives 200 high.
 */
const generateStyles = ({ DLS: { SIZE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    popUp: { flexShrink: 1, alignSelf: 'stretch', height: DIMENSION.window.height * POP_UP_HEIGHT },
    picture: { width: '100%', aspectRatio: 1.5 },
    animation: { alignSelf: 'center', width: SIZE[15], height: SIZE[15], marginTop: SIZE[2] },
    player: { width: SIZE[15], height: SIZE[15] },
  });
